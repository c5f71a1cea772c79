import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { SalesPage } from '#/shell/sales/SalesPage';

interface Props {
  title: string;
  goBack: () => void;
  onSearch: () => void;
  /** Without it there is no icon for the filters. */
  onFilter?: () => void;
  children: ReactNode;
}

const around = { top: 15, right: 15, bottom: 15, left: 20 };

/** A page of merchants who can be searched for, and filtered, from its title bar. */
export const SearchablePage = ({ title, goBack, onSearch, onFilter, children }: Props) => (
  <SalesPage
    title={title}
    style={styles.header}
    onPressLeft={goBack}
    right={
      <View style={styles.icons}>
        <TouchableOpacity accessibilityLabel="搜索" hitSlop={around} onPress={onSearch}>
          <StaticIcon icon="icon/black_search" size={20} />
        </TouchableOpacity>
        {onFilter && (
          <TouchableOpacity accessibilityLabel="筛选" hitSlop={around} onPress={onFilter}>
            <StaticIcon icon="icon/new/icon_filter_black" size={20} />
          </TouchableOpacity>
        )}
      </View>
    }
  >
    {children}
  </SalesPage>
);

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0, backgroundColor: '#FFFFFF' },
  icons: { flexDirection: 'row', gap: 24 },
});
