import type { StyleProp } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';

/** Largest or latest first; smallest or earliest first; as the data come. */
export type SortStatus = 'sortUp' | 'sortDown' | 'default';

interface SortMarkProps {
  status?: SortStatus;
  style?: StyleProp<ViewStyle>;
  /** `feedStyle` is the look of the direction that doesn't apply. */
  styles?: StyleOverrides<typeof stylesDefault>;
}

/** Shows how a column is sorted. */
export function SortMark({ status, style, styles: overrides }: SortMarkProps) {
  const { feedStyle } = useStyles(stylesDefault, overrides);
  const look = { size: 6, color: '$text_color_sub' };
  return (
    <View style={style}>
      <CommonIcon name="ic_fold" {...look} style={status === 'sortDown' && feedStyle} />
      <CommonIcon name="ic_spread" {...look} style={status === 'sortUp' && feedStyle} />
    </View>
  );
}

const stylesDefault = CStyleSheet.create({ feedStyle: { opacity: 0.3 } });
