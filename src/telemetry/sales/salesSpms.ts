/** Click ids of the sales pages and dialogs, reported as clicks on the virtual page "ViewVirtualStore". */
export const salesSpms = {
  Store: { press: 7984, quota: 7985, operation: 7986 },
  HomePageDataCard: { cardShow: 9115, cardMore: 9116, cardEdit: 9117, cardItem: 9118 },
  categorySpread: { categorySpreadAlert: 9293, categorySpreadError: 9275 },
  camera: { androidError: 5240 },
  pushAlert: { iKnow: 9509, dealButton: 9510 },
  dCollection: { closeView: 9560, commitCollection: 9561 },
};

/** The id of a click that is named like "Store.press"; none for other names. */
export function salesSpm(name = '') {
  const [page, click] = name.split('.');
  const clicks: Record<string, Record<string, number> | undefined> = salesSpms;
  return clicks[page]?.[click];
}
