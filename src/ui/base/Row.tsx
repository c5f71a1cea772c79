import { createContext, type ReactNode, useContext, useState } from 'react';
import { type FlexAlignType, type StyleProp, View, type ViewStyle } from 'react-native';

const COLUMNS = 24;

export const context = createContext({ gutter: 0, rowWidth: 0 });

interface RowProps {
  /** The space between the contents of neighbouring columns. */
  gutter?: number;
  align?: 'top' | 'bottom' | FlexAlignType;
  justify?: 'start' | 'end' | ViewStyle['justifyContent'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A row of 24 parts, which its columns share. */
export function Row({ gutter = 0, align = 'top', justify = 'start', style, children }: RowProps) {
  const [rowWidth, setRowWidth] = useState(0);
  return (
    <View
      onLayout={event => setRowWidth(event.nativeEvent.layout.width)}
      style={[
        {
          flexDirection: 'row',
          marginHorizontal: -gutter / 2,
          alignItems: align === 'top' ? 'flex-start' : align === 'bottom' ? 'flex-end' : align,
          justifyContent: justify === 'start' ? 'flex-start' : justify === 'end' ? 'flex-end' : justify,
        },
        style,
      ]}
    >
      <context.Provider value={{ gutter, rowWidth }}>{children}</context.Provider>
    </View>
  );
}

interface ColProps {
  /** How many of the row's parts the column takes, and how many it leaves free before it. */
  span: number;
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Col({ span, offset = 0, style, children }: ColProps) {
  const { gutter, rowWidth } = useContext(context);
  const part = rowWidth / COLUMNS;
  return (
    <View style={[{ paddingHorizontal: gutter / 2, width: span * part, marginLeft: offset * part }, style]}>
      {children}
    </View>
  );
}
