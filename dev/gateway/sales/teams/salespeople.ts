import { salespeopleOperations } from '#/features/sales/teams/salespeople/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { enterprise } from '../blocks';

export const sampleParams = {
  SaleDetail: { saleId: 60101, saleName: '赵敏', positionId: 7101, roleCode: 112 },
  KeyStoreDetail: { corp_id: 5008, name: '四季春私房菜连锁' },
};

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(salespeopleOperations, {
    getNewBdPerformance({ bd_id, date_type = 0, pool_type }) {
      const own = companies.filter(({ ownerId, id }) => {
        const isCore = id % 3 === 0;
        return ownerId === Number(bd_id) && (pool_type === 0 || isCore === (pool_type === 3));
      });
      // A week and a month are so many days like today.
      const days = [1, 7, 1, 30, 30][date_type] ?? 1;
      const active = own.filter(({ todayAmount }) => todayAmount > 0);
      const amount = active.reduce((sum, { todayAmount }) => sum + todayAmount, 0) * days;
      return {
        day_live: active.length,
        all_money: amount,
        total_sku_avg: 6.4,
        day_price: active.length ? amount / days / active.length : 0,
        new_sum: days,
        relive_sum: days * 2,
        need_class_alive_num: Math.ceil(active.length / 2),
        visit_sum: days * 9,
        value_visit_num: days * 6,
        value_visit_dis_num: days * 5,
        day_live_rel: Math.max(active.length - 3, 0),
        collect_company_formula: `${active.length}/${own.length}`,
      };
    },
    getCorpDetail: ({ corp_id }) => enterprise(companies, Number(corp_id)),
  });
