import type {
  CategoryNeedBlock,
  NewOpenCategory,
} from '#/features/sales/merchants/merchantDetail/shared/records';
import type { SampleCompany } from '#dev/samples/companies';
import { amountOf, ordersOf } from '#dev/samples/orders';

/** The categories of goods that salespeople look after. */
export const needs = [
  { id: 1, name: '蔬菜', is_owner: 1, owner_info: { bd_name: '赵敏' } },
  { id: 2, name: '水产冻品', is_owner: 0, owner_info: {} },
  { id: 3, name: '米面粮油', is_owner: 0, owner_info: { bd_name: '郑伟' } },
  { id: 4, name: '调料干货', is_owner: 0, owner_info: {}, is_soon_fall: 1 },
  { id: 5, name: '肉禽蛋', is_owner: 0, owner_info: { bd_name: '郑伟' } },
] satisfies CategoryNeedBlock[];

/** The same with what a merchant has ordered of them today. */
export function needsOf(company: SampleCompany): CategoryNeedBlock[] {
  const lines = ordersOf(company, 0).flatMap(order => order.lines);
  return needs.map(need => {
    const amount = amountOf(lines.filter(({ category }) => category === need.name));
    return { ...need, today_order_amount: `￥${amount.toFixed(2)}` };
  });
}

/** The categories that merchants may begin to buy. */
export const newCategories: NewOpenCategory[] = [
  { status: 2, class_name: '水产冻品', class_type: 4, open_desc: '下单 3/10天，金额 460/1000元' },
  { status: 1, class_name: '调料干货', class_type: 5, open_desc: '下单 0/10天' },
  { status: 4, class_name: '酒水饮料', class_type: 6, open_desc: '暂不可新开' },
];
