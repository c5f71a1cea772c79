import type { StyleProp } from 'react-native';
import { Text, View } from '../../common/primitives';
import type { ViewStyle } from '../../common/theme/resolve';
import { commonStyles } from '../commonStyles';

interface EmptyPlaceholderProps {
  tip?: string;
  /** In the middle of the free space instead of near its top. */
  centerY?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Fills a page that has nothing to show. */
export const EmptyPlaceholder = ({ tip = '无数据信息', centerY = false, style }: EmptyPlaceholderProps) => (
  <View
    style={[
      { flex: 1, alignItems: 'center' },
      centerY ? commonStyles.justCenter : { paddingTop: 100 },
      style,
    ]}
  >
    <Text style={[commonStyles.placeholder, { textAlign: 'center' }]}>{tip}</Text>
  </View>
);
