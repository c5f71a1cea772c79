import type {
  CategoryNeedBlock,
  NewOpenCategory,
} from '#/features/sales/merchants/merchantDetail/shared/records';
import { LOST_AFTER, type SampleCompany } from '#dev/samples/companies';
import { classes } from '#dev/samples/goods';
import { amountOf, ordersOf } from '#dev/samples/orders';
import { sellers } from '#dev/samples/sellers';

/** The categories of goods that salespeople look after. */
export const needs = classes.map((name, index) => ({ id: index + 1, name }));

/** Who looks after a merchant has the first category, his colleagues may have others. */
function ownerOf({ id, positionId, needOwners = {} }: SampleCompany, need: number) {
  if (need in needOwners) return needOwners[need];
  const seller = sellers.find(({ position_id }) => position_id === positionId);
  if (need === 1) return seller?.sales_name;
  const colleagues = sellers.filter(one => one !== seller && one.org_path_name === seller?.org_path_name);
  return need % 2 ? colleagues[id % colleagues.length]?.sales_name : undefined;
}

/** What a merchant has ordered of each category today, and who looks after it; one is the reader's own. */
export function needsOf(company: SampleCompany, reader = ''): CategoryNeedBlock[] {
  const lines = ordersOf(company, 0).flatMap(order => order.lines);
  const recent = ordersOf(company, LOST_AFTER).flatMap(order => order.lines);
  return needs.map(need => {
    const amount = amountOf(lines.filter(({ category }) => category === need.name));
    const bd_name = ownerOf(company, need.id);
    return {
      ...need,
      today_order_amount: `￥${amount.toFixed(2)}`,
      is_owner: bd_name === reader ? 1 : 0,
      owner_info: bd_name ? { bd_name } : {},
      is_soon_fall: bd_name && !recent.some(({ category }) => category === need.name) ? 1 : 0,
    };
  });
}

const DAYS_TO_OPEN = 10;

/** How far a merchant has come with the categories that he may begin to buy. */
export function newCategoriesOf(company: SampleCompany): NewOpenCategory[] {
  const orders = ordersOf(company);
  const opened = classes.map((class_name, index) => {
    const days = orders.filter(({ lines }) => lines.some(({ category }) => category === class_name));
    const first = days.at(-1)?.daysAgo;
    const recent = days.filter(({ daysAgo }) => daysAgo < 30).length;
    return {
      class_name,
      class_type: index + 1,
      status: first === undefined ? 1 : first < 30 ? 2 : 3,
      open_desc: `近30天下单 ${Math.min(recent, DAYS_TO_OPEN)}/${DAYS_TO_OPEN}天`,
    };
  });
  return [...opened, { status: 4, class_name: '酒水饮料', class_type: 6, open_desc: '暂不可新开' }];
}
