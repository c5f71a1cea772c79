/** Lists of the kit hold plain texts or records with a text. */
export type Labelled =
  string | number | { label?: string | number; title?: string | number } | null | undefined;

export function labelOf(item: Labelled) {
  return typeof item === 'object' ? (item?.label ?? item?.title) : item;
}
