import type { AnyPage } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';

/** What a merchant's card says of him: his id, his name and whose he is. */
export const merchantOfCard = ({ tpl_type, base_info }: StoreCardData) => ({
  tpl_type,
  ...base_info?.company_info,
  ...base_info?.assist_info,
});

export type ChosenMerchant = ReturnType<typeof merchantOfCard>;

/**
 * Lets the salesperson search for a merchant, one of his own unless `groups` names others. The search has closed when
 * it hands over his choice.
 */
export function chooseMerchant(
  page: Pick<AnyPage, 'goPage' | 'props'>,
  onChosen: (merchant: ChosenMerchant) => void,
  groups = '0',
) {
  const { navigation } = page.props;
  page.goPage('SearchAll', {
    jumpGroup: groups,
    dismissSearchTypeBar: groups === '0',
    jumpType(card: StoreCardData) {
      navigation.navigate(navigation.state.routeName as RouteName);
      onChosen(merchantOfCard(card));
    },
  });
}
