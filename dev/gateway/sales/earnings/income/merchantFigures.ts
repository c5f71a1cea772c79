/*
 * Shapes one merchant's data for the income analysis: a card that links to his details and his
 * figures, and a table that sets this month's purchases per category against last month's.
 */
import type { AnalysedMerchant, CategoryCell } from '#/features/sales/earnings/income/records';
import { reckonedMonth } from '#dev/samples/commission';
import type { SampleCompany } from '#dev/samples/companies';
import { classes } from '#dev/samples/goods';
import { amountOf, ordersBetween } from '#dev/samples/orders';
import { companyCard } from '../../companyCards';

const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });

/** His card, whose figures lead to those of his categories. */
export function analysed(company: SampleCompany, point?: { lat: unknown; lon: unknown }): AnalysedMerchant {
  // base_info is taken out so that the id and link can be added after its own fields and win over
  // them.
  const { base_info, ...card } = companyCard(company, 'A', point);
  return {
    ...card,
    base_info: {
      ...base_info,
      company_id: company.id,
      ...page(`V-IRE/ViewNewStoreDetail?companyId=${company.id}`),
    },
    op_info: [],
    data_jump: page(`V-IRE/ViewProfitCompanyAnalysisDetail?companyId=${company.id}`),
  };
}

const text = (content: string | number) => ({ content });

/** How a figure of this month stands to that of the last one. */
const change = (name: string, now: number, before: number) => ({
  type: now < before ? 'down' : 'up',
  content: before ? `${name}${Math.round(Math.abs(100 * (now / before - 1)))}%` : `${name}新增`,
});

/** What a merchant buys of each category. */
export function categoryTable(company: SampleCompany): CategoryCell[][] {
  const months = [0, 1].map(back => ordersBetween(company, ...reckonedMonth(back)));
  return [
    ['品类', '本月成交(元)', '上月成交(元)', '下单次数', '变化'].map(text),
    ...classes.map(name => {
      // The lines stay grouped by order, so an order with two lines of a category counts once
      // while both lines add to the amount.
      const [now, before] = months.map(orders => {
        const bought = orders.map(({ lines }) => lines.filter(({ category }) => category === name));
        return { amount: amountOf(bought.flat()), count: bought.filter(lines => lines.length > 0).length };
      });
      // 120 after 100 shows as up 20%. If last month was 0 there is no ratio, and 新增 is shown
      // instead.
      const changes = [change('成交', now.amount, before.amount), change('次数', now.count, before.count)];
      // The last cell holds a list of changes, the others a single value, in the order of the
      // headings.
      return [...[name, now.amount, before.amount, now.count].map(text), { content: changes }];
    }),
  ];
}
