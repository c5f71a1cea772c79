import {
  type SalespersonRecord,
  salespeopleOperations,
} from '#/features/sales/blocks/salespeople/operations';
import { periods } from '#dev/samples/dates';
import { pathTo } from '#dev/samples/organisations';
import { performanceOf } from '#dev/samples/performance';
import { SALES, type SampleSalesperson } from '#dev/samples/salespeople';
import { nameFields, type Seller, sellers, sellersIn } from '#dev/samples/sellers';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/** Whom merchants can be given to: a manager's team, or for a salesperson his colleagues of the same city. */
export function receiversFor(body: RequestBody, person: SampleSalesperson): Seller[] {
  const own = sellersFor(body, person);
  return Number(body.roleCode) === SALES
    ? own.flatMap(({ org_id }) => sellersIn(pathTo(org_id)[0].org_id))
    : own;
}

/** A salesperson with what his merchants have ordered today. */
export function salespersonRecord(run: SampleRun, seller: Seller): SalespersonRecord {
  const { companies, active, amount } = performanceOf(run, [seller], ...periods.today());
  return {
    ...nameFields(seller),
    role_name: seller.role_name,
    org_name: seller.org_path_name,
    list: [
      { name: '订单总额', key: 'amount', value: amount },
      { name: '私海商户', key: 'companies', value: companies.length },
      { name: '今日活跃', key: 'active', value: active.length },
    ],
  };
}

export default (run: SampleRun): Handlers => {
  const find = (body: RequestBody, person: SampleSalesperson) =>
    receiversFor(body, person)
      .filter(({ sales_name }) => sales_name.includes(body.keywords ?? ''))
      .slice(body.offset, body.offset + body.limit)
      .map(seller => salespersonRecord(run, seller));
  const handOver = (ids: unknown[], positionId: unknown) => {
    const owner = sellers.find(({ position_id }) => position_id === positionId);
    for (const company of run.companies) {
      if (!ids.includes(company.id)) continue;
      company.ownerId = owner?.sales_id;
      company.positionId = owner?.position_id;
    }
  };
  return salesAnswersTo(salespeopleOperations, {
    searchSaler: find,
    getNeedBdList: find,
    assignCompany: ({ company_ids, bd_info }) => handOver(company_ids.map(Number), bd_info.position_id),
    batchAssignNeed: ({ company_need_info, position_id }) =>
      handOver(
        company_need_info.map(({ company_id }: RequestBody) => Number(company_id)),
        position_id,
      ),
  });
};
