import { observer } from 'mobx-react';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import type { Favourites } from './Favourites';

interface Props {
  goods: GoodsSku;
  /** Nothing for who can't mark goods for the merchant. */
  favourites?: Favourites;
  showLine?: boolean;
  onPress: () => void;
  onToggle: () => void;
}

/** Goods that can be marked as a favourite of the merchant. */
export const FavouriteItem = observer(({ goods, favourites, showLine, onPress, onToggle }: Props) => (
  <ProductItem
    type={favourites ? 'recommend' : 'stateless'}
    data={favourites ? { ...goods, is_sale_recommond: Number(favourites.has(goods)) } : goods}
    showLine={showLine}
    onPress={onPress}
    onStatusButtonPress={onToggle}
  />
));
