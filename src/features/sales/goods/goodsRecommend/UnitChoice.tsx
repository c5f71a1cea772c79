import type { IObservableValue } from 'mobx';
import { observer } from 'mobx-react';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku, GoodsSsu } from '#/features/sales/blocks/goods/records';
import { readApart } from '#/shell/common/readApart';

/** Sale units by their ids. */
export type ChosenUnits = ReadonlyMap<GoodsSsu['ssu_id'], GoodsSsu>;

interface Props {
  goods: GoodsSku;
  chosen: IObservableValue<ChosenUnits>;
  onToggle: (unit: GoodsSsu) => void;
}

/** Goods of which each sale unit can be chosen. */
export const UnitChoice = observer(({ goods, chosen, onToggle }: Props) => {
  const units = goods.ssu_list ?? [];
  const isChosen = ({ ssu_id }: GoodsSsu) => readApart(() => chosen.get().has(ssu_id));
  const ssu_list = units.map(unit => ({ ...unit, select: isChosen(unit) }));
  return (
    <ProductItem
      type="search_report"
      data={{ ...goods, ssu_list }}
      showLine
      onStatusButtonPress={index => units[index] && onToggle(units[index])}
    />
  );
});
