/**
 * The places of a grid, row by row. Those beyond the last item fill up its row, so that its cells are as wide as the
 * others.
 */
export const gridRows = (count: number, columns: number) =>
  Array.from({ length: Math.ceil(count / columns) }, (_, row) =>
    Array.from({ length: columns }, (_, column) => row * columns + column),
  );
