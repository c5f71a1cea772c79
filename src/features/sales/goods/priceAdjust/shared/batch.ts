import { numFormat } from '#/platform/numbers';
import { inCents, type NewPrice, type PricedUnit, type Prices } from './prices';

/** A price that was emptied counts as 0. */
const raiseOf = (raised: NewPrice) => Number(inCents(raised)) - raised.unit.price;

export const isChanged = (raised: NewPrice) => raiseOf(raised) !== 0;

/** What keeps the price from being sent. */
export function problemOf(raised: NewPrice) {
  const { price: lowest, maxPrice: highest, unitName } = raised.unit;
  const price = Number(inCents(raised));
  if (price > highest) return `超出最高单价 ¥${highest}/${unitName}，请修改金额`;
  if (price >= lowest) return undefined;
  return `输入价格不得低于原价￥${lowest}/${unitName}，请修改金额`;
}

/** What the new prices bring in, package by package. */
export const earningsOf = (prices: readonly NewPrice[]) =>
  prices.reduce((sum, raised) => sum + (raiseOf(raised) || 0) * raised.unit.size, 0);

/**
 * Puts units in front of the batch, with the prices that they have: one without can't be raised. A request names each of
 * them only once, so what is there already stays as it is. Gives the batch, and the units that weren't added.
 */
export function withUnits(
  prices: readonly NewPrice[],
  units: readonly PricedUnit[],
  key: Prices['key'],
): [NewPrice[], PricedUnit[]] {
  const priced = units.filter(({ price }) => !Number.isNaN(price));
  const all = [...prices.map(({ unit }) => unit), ...priced];
  const isNew = (unit: PricedUnit) => all.find(other => other[key] === unit[key]) === unit;
  const added = priced.filter(isNew).map(unit => ({ unit, price: String(unit.price) }));
  return [[...added, ...prices], priced.filter(unit => !isNew(unit))];
}

/** Raises by so many percent of the old prices; those that were emptied or can't be read stay. */
export const raisedBy = (percent: number, prices: readonly NewPrice[]) =>
  prices.map(({ unit, price }) => ({
    unit,
    price:
      price === '' || Number.isNaN(Number(price)) ? price : numFormat(unit.price * (1 + percent / 100), 2),
  }));
