import type { ViewStyle } from 'react-native';

export interface RowHeight {
  height?: number;
  /** The row is as high as its content, with these spaces above and below. */
  autoHeight?: readonly [top: number, bottom?: number];
}

/** The height that a row's owner gives it in place of the usual one. */
export function rowHeight({ height, autoHeight }: RowHeight): ViewStyle | undefined {
  if (!autoHeight) return height === undefined ? undefined : { height };
  const [top, bottom = top] = autoHeight;
  return { height: 'auto', minHeight: 0, paddingTop: top, paddingBottom: bottom };
}
