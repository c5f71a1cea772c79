/*
 * Answers today's deliveries: the filter menus and the merchants whose goods ordered yesterday are
 * on their way. The keys of the menus come from the position of their labels, and the list
 * compares the same numbers, so reordering labels changes what a choice finds.
 */
import type { DeliveryMenu } from '#/features/sales/trade/orders/deliveries/menus';
import { deliveryOperations } from '#/features/sales/trade/orders/deliveries/operations';
import { type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { ordersOf } from '#dev/samples/orders';
import { isOwn } from '#dev/samples/performance';
import { companyCard } from '../../companyCards';
import { orderStates, stateOf } from '../../merchants/merchantDetail/orders';
import { sellersFor } from '../../whose';

const menu = (labels: string[]) => labels.map((label, index) => ({ key: index + 1, label }));
const menus: DeliveryMenu[] = [
  { type: 'topmenu_filter', data: { menu: [{ label: '全部配送' }, ...menu(['早班配送', '午间配送'])] } },
  {
    type: 'base_filter',
    label: '配送状态',
    data: [
      { key: 'state', label: '状态', multi: true, menu: menu(['待装车', '配送中', '已送达']) },
      { key: 'late', label: '时效', menu: menu(['准时', '可能晚到']) },
    ],
  },
  { type: 'flat_filter', label: '配送线路', data: { menu: menu([' 望京线 ', ' 方庄线 ']) } },
];

/**
 * No choice lets all through. Keys may come as text: ['2'] matches 2.
 */
const isAmong = (chosen: unknown, key: number) =>
  !Array.isArray(chosen) || chosen.length === 0 || chosen.map(Number).includes(key);

/** How far yesterday's order has come, by the states of the filter; 0 without one. */
function progressOf(company: SampleCompany) {
  const order = ordersOf(company, 1).find(({ daysAgo }) => daysAgo === 1);
  const { waiting, underWay, done } = orderStates;
  // The order of the states is that of the labels in the menu, counted from 1. Any other state
  // gives -1 + 1, thus 0 like a missing order.
  return order ? [waiting, underWay, done].indexOf(stateOf(company, order)) + 1 : 0;
}

export default ({ companies }: SampleRun) =>
  salesAnswersTo(deliveryOperations, {
    todayDispatchFilter: () => menus,
    getTmsList({ filter = {}, ...body }, person) {
      // Batch and punctuality follow from the id: 800100 divides by 3 and by 12, so it is in batch
      // 2 and may be late; 800101 is in batch 1 and on time.
      const list = companies
        .filter(isOwn(sellersFor(body, person)))
        .filter(company => progressOf(company) > 0)
        .filter(({ id }) => isAmong(filter.batches, (id % 3 ? 0 : 1) + 1))
        .filter(company => isAmong(filter.state, progressOf(company)))
        .filter(({ id }) => isAmong(filter.late, id % 12 ? 1 : 2))
        .map(company => companyCard(company, 'E'));
      return { list, total_unique_count: list.length };
    },
  });
