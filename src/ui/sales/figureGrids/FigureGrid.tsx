import type { ReactNode } from 'react';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../common/primitives';
import { deviceWidth } from '../../common/theme/palette';
import { StaticIcon } from '../StaticIcon';

/** The colours of a grid. */
export interface GridColors {
  ground: string;
  line: string;
  text: string;
  note: string;
}

const COLUMNS = 3;
const CELL_HEIGHT = 64;
/** A little less than a third, else rounding may push the last cell of a row into the next one. */
const CELL_WIDTH = Math.floor((deviceWidth / COLUMNS) * 100) / 100;

/** For grids of other kinds that take the place of the cells. */
export const figureCells = { columns: COLUMNS, cellWidth: CELL_WIDTH, cellHeight: CELL_HEIGHT };

interface FigureCellProps {
  look: GridColors;
  title?: string;
  icon?: string;
  onIconPress: () => void;
}

/** The name of a figure, with an icon to add or remove it. */
export const FigureCell = ({ look, title, icon, onIconPress }: FigureCellProps) => (
  <View style={[styles.cell, { backgroundColor: look.ground }]}>
    <Text numberOfLines={2} style={[styles.name, { color: look.text }]}>
      {title}
    </Text>
    {Boolean(icon) && (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        hitSlop={12}
        style={styles.corner}
        onPress={onIconPress}
      >
        <StaticIcon icon={icon} size={12} />
      </TouchableOpacity>
    )}
  </View>
);

interface FigureGridProps {
  look: GridColors;
  title?: string;
  /** A note beside the title. */
  extra?: string;
  /** Names of figures. */
  names: readonly string[];
  icon?: string;
  onIconPress: (index: number) => void;
  /** Takes the place of the cells. */
  children?: ReactNode;
}

/** Names of figures, three in a row. */
export function FigureGrid({ look, title, extra, names, icon, onIconPress, children }: FigureGridProps) {
  const line = { backgroundColor: look.line };
  const rows = Array.from({ length: Math.ceil(names.length / COLUMNS) }, (_, row) => row);
  const cells = names.map((name, index) => (
    <FigureCell
      // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
      key={index}
      look={look}
      title={name}
      icon={icon}
      onIconPress={() => onIconPress(index)}
    />
  ));
  return (
    <View>
      {Boolean(title) && (
        <View style={styles.header}>
          <Text style={[styles.title, { color: look.text }]}>{title}</Text>
          <Text style={[styles.note, { color: look.note }]}>{extra}</Text>
        </View>
      )}
      <View style={[styles.grid, { backgroundColor: look.ground }]}>
        {children ||
          (cells.length > 0 ? cells : <Text style={[styles.empty, { color: look.note }]}>暂无数据</Text>)}
        {rows.length > 0 && (
          <View pointerEvents="none" style={CStyleSheet.absoluteFill}>
            {rows.map(row => (
              <View key={row} style={[styles.across, line, { top: CELL_HEIGHT * row - 0.5 }]} />
            ))}
            <View style={[styles.down, line, { left: CELL_WIDTH - 0.5 }]} />
            <View style={[styles.down, line, { left: 2 * CELL_WIDTH - 0.5 }]} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  cell: {
    width: CELL_WIDTH,
    height: CELL_HEIGHT,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: 14, textAlign: 'center' },
  corner: { position: 'absolute', top: 0, right: 0, width: 25, height: 25, paddingTop: 8, paddingLeft: 5 },
  header: { height: 46, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { fontSize: 16, fontWeight: 'bold' },
  note: { flexShrink: 1, marginLeft: 8, fontSize: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  empty: { width: '100%', lineHeight: 100, fontSize: 12, textAlign: 'center' },
  across: { position: 'absolute', left: 0, right: 0, height: 0.5 },
  down: { position: 'absolute', top: 0, bottom: 0, width: 0.5 },
});
