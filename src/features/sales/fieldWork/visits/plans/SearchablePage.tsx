import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SalesPage } from '#/shell/sales/SalesPage';
import { IconButton } from '#/ui/sales/IconButton';

interface Props {
  title: string;
  onSearch: () => void;
  /** Without it there is no icon for the filters. */
  onFilter?: () => void;
  children: ReactNode;
}

/** A page of merchants who can be searched for, and filtered, from its title bar. */
export const SearchablePage = ({ title, onSearch, onFilter, children }: Props) => (
  <SalesPage
    title={title}
    white
    right={
      <View style={styles.icons}>
        <IconButton label="搜索" icon="icon/black_search" size={20} onPress={onSearch} />
        {onFilter && (
          <IconButton label="筛选" icon="icon/new/icon_filter_black" size={20} onPress={onFilter} />
        )}
      </View>
    }
  >
    {children}
  </SalesPage>
);

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', gap: 24 },
});
