import type { AnyPage } from '#/shell/sales/PageBase';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';

/** What a merchant's card says of him: his id, his name and whose he is. */
export const merchantOfCard = ({ tpl_type, base_info }: StoreCardData) => ({
  tpl_type,
  ...base_info?.company_info,
  ...base_info?.assist_info,
});

export type ChosenMerchant = ReturnType<typeof merchantOfCard>;

/** Lets the salesperson search for a merchant, one of his own unless `groups` names others. */
export async function chooseMerchant(page: Pick<AnyPage, 'askPage'>, groups = '0') {
  const card = await page.askPage('SearchAll', { jumpGroup: groups, dismissSearchTypeBar: groups === '0' });
  return card && merchantOfCard(card);
}

/** The same for one of his own, by a keyword alone. */
export async function chooseOwnMerchant(page: Pick<AnyPage, 'askPage'>) {
  const card = await page.askPage('SearchSingle', { searchType: '0' });
  return card && merchantOfCard(card);
}
