/*
 * Counts a merchant's after-sales cases and delivered orders over the last 7 and 30 days. The
 * headline figures and the detailed bands use the same two counters, casesSince and arrivedSince,
 * so they can't drift apart.
 */
import dayjs from 'dayjs';
import type { PeriodFigures, ServiceBand } from '#/features/sales/merchants/merchantDetail/shared/records';
import type { SampleRun } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { classes, goods } from '#dev/samples/goods';
import { ordersOf } from '#dev/samples/orders';
import { isOver } from '../../trade/afterSales/cases';
import { orderStates, stateOf } from './orders';

const WEEK = 7;
const MONTH = 30;

/** How well a merchant was served: what he has asked for after his orders, and how many of them have come. */
export function serviceQuality(run: SampleRun, company: SampleCompany) {
  // Companies are compared as objects, so the caller must pass the very object that the run's
  // cases point to, not a copy.
  const casesSince = (days: number) =>
    run.cases.filter(
      found => found.company === company && dayjs().subtract(days, 'day').isBefore(found.appliedAt),
    );
  // stateOf hands out the objects of orderStates themselves, which is why === works. An order of
  // today is never done, so it doesn't count yet.
  const arrivedSince = (days: number) =>
    ordersOf(company, days).filter(order => stateOf(company, order) === orderStates.done).length;

  const band = (band_name: string, figures: (days: number) => PeriodFigures['content']): ServiceBand => ({
    band_name,
    seven_day: { desc: '近7天', content: figures(WEEK) },
    thirty_day: { desc: '近30天', content: figures(MONTH) },
  });
  // Goods that aren't in the samples have no category: their cases count in the headline but in no
  // band.
  const categoryOf = (name: string) => goods.find(sample => sample.name === name)?.category;
  const ofCategory = (category: string) =>
    band(category, days => {
      const cases = casesSince(days).filter(found => categoryOf(found.goods.name) === category);
      const open = cases.filter(found => !isOver(run, found));
      // An empty list marks a period without cases. The filter on after_sale looks at the thirty
      // days alone, so a category whose last case is ten days old stays, with an empty seven_day.
      return cases.length
        ? [
            { field_name: '售后件数', value: `<span>${cases.length}</span>` },
            { field_name: '处理中', value: open.length },
          ]
        : [];
    });

  return {
    server_list: [
      { field_key: 'after_sale', field_desc: `近7天售后<span>${casesSince(WEEK).length}</span>件` },
      { field_key: 'performance', field_desc: `近7天送达<span>${arrivedSince(WEEK)}</span>单` },
    ],
    after_sale: classes.map(ofCategory).filter(({ thirty_day }) => thirty_day?.content?.length),
    performance: [
      band('全部', days => [{ field_name: '送达订单', value: `<span>${arrivedSince(days)}</span>` }]),
    ],
  };
}
