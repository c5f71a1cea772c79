import { goods } from './goods';

const PACKAGES = [10, 50];

const priceTexts = ({ price, unit, size }: { price: number; unit: string; size: number }) => ({
  unitPrice: `¥${price.toFixed(2)}/${unit}`,
  packagePrice: `¥${(price * size).toFixed(2)}/${size}${unit}`,
});

/** Sample goods with the prices that salespeople can change, in one package or two. */
export const pricedGoods = goods.map((sample, index) => {
  const { name, unit, price, picture } = sample;
  const sku_id = 7000 + index;
  const sizes = index % 3 === 0 ? PACKAGES : PACKAGES.slice(0, 1);
  return {
    sku_id,
    name,
    picture,
    units: sizes.map(size => ({
      sku_id,
      ssu_id: sku_id * 100 + size,
      name: `${name} ${size}${unit}`,
      picture,
      unit,
      size,
      price,
      limit: Number((price * 1.2).toFixed(2)),
      ...priceTexts({ price, unit, size }),
    })),
  };
});

export type PricedSample = (typeof pricedGoods)[number]['units'][number];

/** The prices that hold now, for those who pay them: a merchant or a sale area. */
export function currentPrices() {
  const changed = new Map<string, number>();
  return {
    change: (payer: unknown, { ssu_id }: PricedSample, price: unknown) =>
      changed.set(`${payer} ${ssu_id}`, Number(price)),
    of(payer: unknown, sample: PricedSample): PricedSample {
      const price = changed.get(`${payer} ${sample.ssu_id}`) ?? sample.price;
      return { ...sample, price, ...priceTexts({ ...sample, price }) };
    },
  };
}
