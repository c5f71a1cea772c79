import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';

interface Props {
  title: string;
  /** Of the ground around the poster; the title is white. */
  color: string;
  onClose: () => void;
  children: ReactNode;
}

/** The frame of a page that shows a `ShareablePoster`. */
export const PosterPage = ({ title, color, onClose, children }: Props) => (
  <View style={{ flex: 1, backgroundColor: color }}>
    <NavigationBarFrame
      onBack={onClose}
      LeftComponent={() => (
        <StaticIcon icon="icon/new/icon_white_close" size={14} accessibilityLabel="关闭" />
      )}
    >
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </NavigationBarFrame>
    {children}
  </View>
);

const styles = StyleSheet.create({ title: { fontSize: 18, fontWeight: 'bold', color: colors.white } });
