import type { CategoryNeedBlock } from '#/features/sales/merchants/merchantDetail/shared/records';

/** The categories of goods that salespeople look after, and how they do at a merchant's. */
export const needs = [
  { id: 1, name: '蔬菜', today_order_amount: '￥320.00', is_owner: 1, owner_info: { bd_name: '赵敏' } },
  { id: 2, name: '水产冻品', today_order_amount: '￥0.00', is_owner: 0, owner_info: {} },
  { id: 3, name: '米面粮油', today_order_amount: '￥168.00', is_owner: 0, owner_info: { bd_name: '郑伟' } },
  { id: 4, name: '调料干货', today_order_amount: '￥75.00', is_owner: 0, owner_info: {}, is_soon_fall: 1 },
] satisfies CategoryNeedBlock[];
