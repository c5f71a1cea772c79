import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { gridRows } from '#/ui/base/core/gridRows';

export interface GridProps {
  /** How many cells a row has. */
  column?: number;
  /** Between two rows. */
  lineSpacing?: number;
  /** Of the whole grid; otherwise its cells share the width there is. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lays its children out in rows of equally wide cells. */
export function Grid({ column = 4, lineSpacing = 0, width = 0, style, children }: GridProps) {
  const cells = Children.toArray(children);
  const cell = width > 0 ? { width: Math.floor(width / column) } : styles.share;
  return (
    <View style={[width > 0 && { width }, style]}>
      {gridRows(cells.length, column).map((row, index) => (
        <View key={row[0]} style={[styles.row, index > 0 && { marginTop: lineSpacing }]}>
          {row.map(place => (
            <View key={place} style={cell}>
              {cells[place]}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  share: { flex: 1 },
});
