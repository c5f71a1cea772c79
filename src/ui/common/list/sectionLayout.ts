interface Heights<Row> {
  /** Of what stands above the first section. */
  top?: number;
  header: number;
  row: (row: Row) => number;
}

/**
 * Where everything in a list of sections lies, for lists that know the heights: they can go to any section at once.
 * `parts` are what `getItemLayout` is asked for, `starts` the offsets at which the sections begin.
 */
export function sectionLayout<Row>(
  sections: readonly { data: readonly Row[] }[],
  { top = 0, header, row }: Heights<Row>,
) {
  const parts: { length: number; offset: number; index: number }[] = [];
  const starts: number[] = [];
  let offset = top;
  for (const { data } of sections) {
    starts.push(offset);
    // A section has a header, its rows and an empty foot.
    for (const length of [header, ...data.map(row), 0]) {
      parts.push({ length, offset, index: parts.length });
      offset += length;
    }
  }
  return { parts, starts };
}
