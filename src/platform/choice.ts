export interface ChoiceRule<Item> {
  /** Several may be chosen at once. */
  multiple?: boolean;
  /** A choice that stands alone. */
  isSingle?: (item: Item) => boolean;
  /** Whether the last choice can be taken back. */
  allowDeselected?: boolean;
}

/** The choice with this item added at its end, or taken out. */
export const toggled = <Item>(chosen: readonly Item[], item: Item) =>
  chosen.includes(item) ? chosen.filter(held => held !== item) : [...chosen, item];

/** What is chosen after a press on one of the choices; undefined when the press changes nothing. */
export function chosenAfterPress<Item>(
  chosen: readonly Item[],
  pressed: Item,
  { multiple = true, isSingle = () => false, allowDeselected = true }: ChoiceRule<Item> = {},
): Item[] | undefined {
  const others = chosen.filter(item => item !== pressed);
  if (others.length < chosen.length) {
    return allowDeselected || (multiple && others.length > 0) ? others : undefined;
  }
  if (!multiple || isSingle(pressed)) return [pressed];
  return [...others.filter(item => !isSingle(item)), pressed];
}

/** The choices of several groups after a change in one of them, which clears those that exclude it. */
export function withChoice<Choice>(
  choices: Readonly<Record<string, Choice>>,
  group: string,
  choice: Choice,
  excluded: readonly string[] = [],
): Record<string, Choice> {
  const kept = Object.entries(choices).filter(([key]) => !excluded.includes(key));
  return { ...Object.fromEntries(kept), [group]: choice };
}
