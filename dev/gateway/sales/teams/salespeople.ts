/*
 * Answers two requests about salespeople from the sample run: the performance of one of them in a
 * period, and the details of an enterprise. For the performance, merchants, sellers and days are
 * narrowed down first; performanceOf then does the work, and the answer counts and renames its
 * results.
 */
import { salespeopleOperations } from '#/features/sales/teams/salespeople/operations';
import { ofKind } from '#dev/samples/companies';
import { periodOf } from '#dev/samples/dates';
import { performanceOf } from '#dev/samples/performance';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { enterprise } from '../blocks';
import { sellersFor } from '../whose';

export const sampleParams = {
  SaleDetail: { saleId: 60101, saleName: '赵敏', positionId: 7101, roleCode: 112 },
  KeyStoreDetail: { corp_id: 5008, name: '四季春私房菜连锁' },
};

export default (run: SampleRun): Handlers =>
  salesAnswersTo(salespeopleOperations, {
    getNewBdPerformance(body, person) {
      // A copy, so that the choice of a pool doesn't change the run that other answers share.
      const ofPool = { ...run, companies: run.companies.filter(ofKind(body.pool_type)) };
      // The body's bd_id goes in as mock_bd_id and overrides one that is already there.
      const sellers = sellersFor({ ...body, mock_bd_id: body.bd_id }, person);
      const work = performanceOf(ofPool, sellers, ...periodOf(body.date_type));
      // Visits and visited merchants are counted apart: three valid visits to two merchants give 3
      // and 2. The certified share is a text such as "12/40", not a quotient.
      return {
        day_live: work.active.length,
        all_money: work.amount,
        day_price: work.averageOrder,
        new_sum: work.opened.length,
        relive_sum: work.back.length,
        visit_sum: work.onSite.length,
        value_visit_num: work.valid.length,
        value_visit_dis_num: new Set(work.valid.map(({ company }) => company)).size,
        collect_company_formula: `${work.companies.filter(({ isCertified }) => isCertified).length}/${work.companies.length}`,
      };
    },
    getCorpDetail: ({ corp_id }) => enterprise(run.companies, Number(corp_id)),
  });
