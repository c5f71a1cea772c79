import config from '#config';

const picture = (name: string) => `${config.IMG_PREFIX}/goods/${name}.png`;

/** What any goods come in, and what was paid for them. */
export const [boxPicture, receiptPicture] = ['package', 'receipt'].map(picture);

/** Sample goods of a food distributor. Of those sold by weight a part of their unit can be sold. */
export const goods = [
  {
    name: '新鲜胡萝卜',
    category: '蔬菜',
    unit: '斤',
    byWeight: true,
    spec: '散装',
    price: 1.8,
    picture: picture('carrot'),
  },
  {
    name: '一级大豆油',
    category: '米面粮油',
    unit: '桶',
    byWeight: false,
    spec: '20L/桶',
    price: 168,
    picture: picture('drop'),
  },
  {
    name: '冷冻鸡翅中',
    category: '水产冻品',
    unit: '箱',
    byWeight: false,
    spec: '20斤/箱',
    price: 265,
    picture: picture('bird'),
  },
  {
    name: '鲜鸡蛋',
    category: '肉禽蛋',
    unit: '箱',
    byWeight: false,
    spec: '360枚/箱',
    price: 210,
    picture: picture('egg'),
  },
  {
    name: '冰鲜鲈鱼',
    category: '水产冻品',
    unit: '斤',
    byWeight: true,
    spec: '约1.2斤/条',
    price: 22.8,
    picture: picture('fish'),
  },
  {
    name: '二荆条干辣椒',
    category: '调料干货',
    unit: '袋',
    byWeight: false,
    spec: '5斤/袋',
    price: 75,
    picture: picture('pepper'),
  },
  {
    name: '球生菜',
    category: '蔬菜',
    unit: '斤',
    byWeight: true,
    spec: '散装',
    price: 3.5,
    picture: picture('leaf'),
  },
  {
    name: '冷冻青虾仁',
    category: '水产冻品',
    unit: '袋',
    byWeight: false,
    spec: '2斤/袋',
    price: 69,
    picture: picture('shrimp'),
  },
  {
    name: '东北长粒香大米',
    category: '米面粮油',
    unit: '袋',
    byWeight: false,
    spec: '50斤/袋',
    price: 138,
    picture: picture('grains'),
  },
  {
    name: '牛腩块',
    category: '肉禽蛋',
    unit: '斤',
    byWeight: true,
    spec: '冷鲜',
    price: 38.5,
    picture: picture('cow'),
  },
];

/** Those that they belong to. */
export const classes = ['蔬菜', '米面粮油', '肉禽蛋', '水产冻品', '调料干货'];

/** What part of their price is earned, in the same order. */
export const margins = [0.18, 0.06, 0.1, 0.14, 0.22];

/** What they are recommended by. */
export const goodsCategories = [
  { category_name_zn: '常购', category_name_en: 'often' },
  { category_name_zn: '新品', category_name_en: 'new' },
  { category_name_zn: '爆品', category_name_en: 'hot' },
];
