import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { WithProvideProps } from '../core/WithProvideProps';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

const createStyles = () => ({
  wrapper: { width: '100%', flexDirection: 'row', flexWrap: 'wrap' } satisfies ViewStyle,
});

export interface GridLayoutProps {
  columnNum?: number;
  /** Whether a cell's text stands below its element or beside it. */
  direction?: 'column' | 'row';
  /** Width of the lines around the cells. A grid with gaps has none. */
  border?: number;
  borderColor?: string;
  /** Width of the gaps between the cells. */
  gutter?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

function Rows({ gutter = 0, border = 0, borderColor, style, styles, children }: GridLayoutProps) {
  const { wrapper } = useStyleNew(createStyles, styles);
  const { border_color } = useThemeNew();
  // Each cell has its right and bottom line, and its gap above and on its right.
  const edges: ViewStyle = gutter
    ? { paddingLeft: gutter, marginTop: -gutter }
    : { borderTopWidth: border, borderLeftWidth: border, borderColor: borderColor || border_color };
  return <View style={[wrapper, style, edges]}>{children}</View>;
}

/** Rows of equally wide `GridItem`s, which read the properties of the grid around them. */
export const { hoc: GridLayout, useProps } = WithProvideProps(Rows);
