/*
 * Splits its children into pages of row times column cells and puts each page into a pager as a
 * grid of its own. The outer view is measured first, and the pages are drawn once its width is
 * known. The pager reports the page it is on, which moves the active dot.
 */
import { Children, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '#/platform/ui/Pager';
import { gridRows } from '#/ui/base/core/gridRows';
import { colors } from '../../common/theme/colors';
import { Grid, type GridProps } from './Grid';

interface DataGridProps extends Omit<GridProps, 'width'> {
  /** How many rows a page has. */
  row?: number;
  /** Draws a dot for each page. */
  showPagination?: boolean;
}

/** A grid whose children fill pages to swipe through. */
export function DataGrid({
  column = 4,
  row = 2,
  showPagination = false,
  style,
  children,
  ...grid
}: DataGridProps) {
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  // Empty children such as null or false are dropped here, so they take up no cell. The pages
  // below hold indexes into this array.
  const cells = Children.toArray(children);
  const pages = gridRows(cells.length, row * column);
  // Children may go away while a late page is open: with page at 2 and two pages left, min(2, 1)
  // lights the last dot.
  const shown = Math.min(page, pages.length - 1);
  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <Pager width={width} height="auto" onPageSelected={setPage}>
          {pages.map(places => (
            <Grid key={places[0]} {...grid} width={width} column={column}>
              {places.map(place => cells[place])}
            </Grid>
          ))}
        </Pager>
      )}
      {showPagination && (
        <View style={styles.dots}>
          {pages.map(([first], index) => (
            <View key={first} style={[styles.dot, index === shown && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The dots lie over the grid without adding to its height, and let touches through so that a swipe
 * can start on them.
 */
const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 14,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  dot: { width: 4, height: 3, backgroundColor: colors.lightGrey },
  activeDot: { width: 11, backgroundColor: colors.blue },
});
