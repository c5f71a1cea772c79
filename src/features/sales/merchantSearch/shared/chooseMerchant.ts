import type { StoreCardData } from '#/common-components/cards/Store';
import type { PageBase } from '#/shell/sales/PageBase';

/** What a merchant's card says of him: his id, his name and whose he is. */
export const merchantOfCard = ({ base_info }: StoreCardData) => ({
  ...base_info?.company_info,
  ...base_info?.assist_info,
});

/** Lets the salesperson search for one of his merchants. The search has closed when it hands over his choice. */
export function chooseMerchant(
  page: Pick<PageBase, 'goPage' | 'props'>,
  onChosen: (merchant: ReturnType<typeof merchantOfCard>) => void,
) {
  const { navigation } = page.props;
  page.goPage('SearchAll', {
    jumpGroup: '0',
    dismissSearchTypeBar: true,
    jumpType(card: StoreCardData) {
      navigation.navigate(navigation.state.routeName);
      onChosen(merchantOfCard(card));
    },
  });
}
