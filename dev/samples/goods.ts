import config from '#config';

const picture = (name: string) => `${config.IMG_PREFIX}/goods/${name}.png`;

/** Sample goods of a food distributor. Those sold by weight are counted in parts of their unit. */
export const goods = [
  { name: '精选土豆', unit: '斤', byWeight: true, spec: '散装', price: 1.6, picture: picture('bowl') },
  { name: '新鲜胡萝卜', unit: '袋', byWeight: false, spec: '10斤/袋', price: 18, picture: picture('carrot') },
  { name: '金龙大豆油', unit: '桶', byWeight: false, spec: '20L/桶', price: 168, picture: picture('bottle') },
  { name: '冷冻鸡翅中', unit: '箱', byWeight: false, spec: '20斤/箱', price: 265, picture: picture('meat') },
  { name: '鲜鸡蛋', unit: '箱', byWeight: false, spec: '360枚/箱', price: 210, picture: picture('egg') },
  { name: '冰鲜鲈鱼', unit: '斤', byWeight: true, spec: '约1.2斤/条', price: 22.8, picture: picture('fish') },
  {
    name: '二荆条干辣椒',
    unit: '袋',
    byWeight: false,
    spec: '5斤/袋',
    price: 75,
    picture: picture('pepper'),
  },
  { name: '香菇', unit: '斤', byWeight: true, spec: '散装', price: 8.5, picture: picture('mushroom') },
  { name: '纯牛奶', unit: '箱', byWeight: false, spec: '250ml×24盒', price: 56, picture: picture('milk') },
  { name: '高筋面粉', unit: '袋', byWeight: false, spec: '50斤/袋', price: 115, picture: picture('wheat') },
];
