import { StyleSheet } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { DataGrid } from '#/ui/sales/district/DataGrid';

const PAGE = 8;

interface Props<Figure> {
  figures?: readonly Figure[];
  onPress?: (figure: Figure) => void;
}

/** Figures to swipe through, eight at a time. */
export function FigureGrid<Figure extends { name?: string; format?: string | number }>({
  figures = [],
  onPress,
}: Props<Figure>) {
  const hasPages = figures.length > PAGE;
  return (
    <DataGrid showPagination={hasPages} style={hasPages && styles.withDots}>
      {figures.map((figure, place) => (
        <FigureTile
          key={figure.name ?? place}
          value={figure.format}
          name={figure.name}
          style={styles.figure}
          onPress={onPress && (() => onPress(figure))}
        />
      ))}
    </DataGrid>
  );
}

const styles = StyleSheet.create({
  withDots: { paddingBottom: 16 },
  figure: { paddingVertical: 14, paddingHorizontal: 4 },
});
