/*
 * Checks that what one salesperson files turns up in the lists read afterwards, and that another
 * salesperson does not get to see it. Each test calls askTogether once and sends all its requests
 * through the function it returns, so filings and later reads meet the same answers. A request
 * names an operation of a table, and its path selects the answer. The order of calls matters,
 * since a list is read only after the filing it should show.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { communityOperations } from '#/features/sales/community/communities/operations';
import { absenceOperations } from '#/features/sales/fieldWork/absence/operations';
import { exchangeOperations } from '#/features/sales/trade/afterSales/exchange/operations';
import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import { replenishRecordOperations } from '#/features/sales/trade/replenishRecords/operations';
import type { AnswerOf, Operation } from '#/shell/common/operation';
import { pathOf } from '#/shell/sales/operation';
import { type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { salesSamples } from '../salesService';
import { createSampleAnswers, type Tables } from '../sampleAnswers';

/**
 * Loaded eagerly, so the tables hold the modules themselves and not functions that would return
 * promises of them.
 */
const tables: Tables = import.meta.glob('../../../src/{features,shell}/sales/**/operations.ts', {
  eager: true,
});

/** Asks as several people do who use the same services. */
function askTogether() {
  // Made once and captured by the returned function, so the person may change from request to
  // request while the answers stay the same ones.
  const dataFor = createSampleAnswers(tables, salesSamples);
  return <Operations extends Record<string, Operation>, Name extends keyof Operations & string>(
    person: SampleSalesperson,
    operations: Operations,
    name: Name,
    request: object = {},
  ) => dataFor(pathOf(name, operations[name]), request, () => person) as Promise<AnswerOf<Operations[Name]>>;
}

const [salesperson, , , communitySalesperson] = salespeople;

const line = { company_id: 800100, order_id: 800100995 };
const all = { page: 1, pageSize: 1000 };

test('an exchange and a replenishment are listed as they were filed', async () => {
  const ask = askTogether();
  const { return_id } = await ask(salesperson, exchangeOperations, 'afsCreate', {
    ...line,
    business_type: 5,
    order_item_id: 8001000,
    resend_type: 1,
    items: [{ apply_num: '3', apply_reason: 101, company_remark: '', pics: [] }],
  });
  const { return: exchange } = await ask(salesperson, exchangeOperations, 'goodsReturnInfoNew', {
    return_id,
  });
  expect(exchange).toMatchObject({ combine_resend_type: 1, take_type: 2 });
  // Only the first row is taken, so the newest case has to head the list. The empty default turns
  // a missing list into a failed expectation instead of a TypeError.
  const { list: [exchanged] = [] } = await ask(salesperson, caseOperations, 'getAfsList', {
    ...all,
    businessType: 5,
  });
  expect(exchanged).toMatchObject({ returnId: return_id, goodsLogisticsMsg: '不取货' });

  // The sums expected below follow from this line: 2 × 1.8 gives the amount 3.6, and 2 × 3 gives
  // '6.00'.
  const bought = { oi_id: 8001000, weight: 2, origin_price: 1.8, saler_price: 3 };
  await ask(salesperson, replenishRecordOperations, 'submitReplenishApply', {
    ...line,
    remark: '',
    images: [],
    order_item_list: [bought],
  });
  const { list: [replenished] = [] } = await ask(salesperson, caseOperations, 'getAfsList', {
    ...all,
    businessType: 6,
  });
  expect(replenished).toMatchObject({ statusStr: '待收款', amount: 3.6, reimbursementAmount: '6.00' });
});

test('a known place gets the leader who was sent with it; others see nothing of that, nor of absences', async () => {
  const ask = askTogether();
  const { kp_id } = await ask(communitySalesperson, communityOperations, 'updateKpClue', {
    person_name: '王阿姨',
  });
  const place = { poi_id: 8200, poi_name: '望江苑东门', kp_id };
  await ask(communitySalesperson, communityOperations, 'updatePoiClue', place);
  const leadersFor = async (person: SampleSalesperson) => {
    const query = { limit: 50, offset: 0, match: { poi_name: '望江苑' } };
    const { rows = [] } = await ask(person, communityOperations, 'searchClueRel', query);
    return rows.map(({ person_name }) => person_name);
  };
  // Whole lists are compared, so a leader of the other salesperson showing up here would fail the
  // test as well.
  expect(await leadersFor(communitySalesperson)).toEqual(['王阿姨']);
  expect(await leadersFor(salesperson)).toEqual(['李阿姨']);

  const today = dayjs().format('YYYY-MM-DD');
  await ask(communitySalesperson, absenceOperations, 'submitReport', {
    reason: '1',
    from_dt: today,
    to_dt: today,
  });
  const newestOf = async (person: SampleSalesperson) =>
    (await ask(person, absenceOperations, 'getReportList', { page: 1, size: 10 }))[0].from_dt;
  expect(await newestOf(communitySalesperson)).toBe(today);
  // The other salesperson needs some absence on file too, or reading from_dt of a missing first
  // row would throw before the comparison.
  expect(await newestOf(salesperson)).not.toBe(today);
});
