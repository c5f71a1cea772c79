import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Separated } from '../core/Separated';
import type { Theme } from '../theme';
import { useStyle } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

const createStyles = (theme: Theme) => ({
  divider: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: 16,
    backgroundColor: theme.$border_color,
  },
});

interface ListProps {
  /** An element above the rows. */
  renderHeader?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

/** Rows with hairlines between them. */
export function List({ renderHeader, style, styles, children }: ListProps) {
  const { divider } = useStyle(createStyles, styles);
  return (
    <View style={style}>
      {renderHeader}
      <Separated divider={<View style={divider} />}>{children}</Separated>
    </View>
  );
}
