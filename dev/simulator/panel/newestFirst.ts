/** Numbers the items in their order and turns them round. */
export const newestFirst = <Item>(items: readonly Item[]) =>
  items.map((item, index) => ({ item, number: index + 1 })).reverse();
