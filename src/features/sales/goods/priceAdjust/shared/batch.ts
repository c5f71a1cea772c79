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

/** Puts units in front of the others, each once, with the prices that they have: one without can't be raised. */
export function withUnits(prices: readonly NewPrice[], units: readonly PricedUnit[]) {
  const known = new Set(prices.map(({ unit }) => unit.ssu_id));
  const fresh = units.filter(
    ({ ssu_id, price }) => !Number.isNaN(price) && !known.has(ssu_id) && known.add(ssu_id),
  );
  return [...fresh.map(unit => ({ unit, price: String(unit.price) })), ...prices];
}

/** Whether a request would have to name the same goods twice. */
export function namesTwice(prices: readonly NewPrice[], key: Prices['key']) {
  const changed = prices.filter(isChanged).map(({ unit }) => unit[key]);
  return new Set(changed).size < changed.length;
}

/** Raises by so many percent of the old prices; those that were emptied or can't be read stay. */
export const raisedBy = (percent: number, prices: readonly NewPrice[]) =>
  prices.map(({ unit, price }) => ({
    unit,
    price:
      price === '' || Number.isNaN(Number(price)) ? price : (unit.price * (1 + percent / 100)).toFixed(2),
  }));
