import { createContext, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Separated } from '../core/Separated';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

/** The size of the cells that have none of their own. */
export const CellContent = createContext<{ groupSize?: string }>({ groupSize: 'sm' });

const createStyles = (theme: ThemeNew) => ({
  wrapper: { backgroundColor: theme.container_bg_color },
  divider: { height: 0.5, backgroundColor: theme.border_color },
});

interface CellGroupProps {
  size?: string;
  /** The dividers run from edge to edge. */
  fill?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

/** Cells on one ground, with lines between them. */
export function CellGroup({ size, fill = false, style, styles, children }: CellGroupProps) {
  const { wrapper, divider } = useStyleNew(createStyles, styles);
  const { divider_padding } = useThemeNew();
  return (
    <View style={[wrapper, style]}>
      <CellContent.Provider value={{ groupSize: size }}>
        <Separated divider={<View style={[divider, { marginHorizontal: fill ? 0 : divider_padding }]} />}>
          {children}
        </Separated>
      </CellContent.Provider>
    </View>
  );
}
