import {
  type SalespersonRecord,
  salespeopleOperations,
} from '#/features/sales/blocks/salespeople/operations';
import type { SampleCompany } from '#dev/samples/companies';
import { salespeople } from '#dev/samples/salespeople';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';

/** Those whose names hold the keyword, with what their merchants have ordered today. */
export function salespeopleNamed(companies: SampleCompany[], keywords = ''): SalespersonRecord[] {
  return salespeople
    .filter(({ sales_name }) => sales_name.includes(keywords))
    .map(({ sales_id, sales_name, positions: [position] }) => {
      const own = companies.filter(({ ownerId }) => ownerId === sales_id);
      return {
        bd_id: sales_id,
        bd_name: sales_name,
        position_id: position.position_id,
        role_code: position.role_code,
        role_name: position.role_name,
        org_name: position.org_path_name,
        list: [
          {
            name: '订单总额',
            key: 'amount',
            value: own.reduce((sum, { todayAmount }) => sum + todayAmount, 0),
          },
          { name: '私海商户', key: 'companies', value: own.length },
          { name: '今日活跃', key: 'active', value: own.filter(({ todayAmount }) => todayAmount > 0).length },
        ],
      };
    });
}

export default ({ companies }: SampleRun): Handlers => {
  const find = ({ keywords, offset, limit }: RequestBody) =>
    salespeopleNamed(companies, keywords).slice(offset, offset + limit);
  const handOver = (ids: unknown[], positionId: unknown) => {
    const owner = salespeople.find(({ positions }) =>
      positions.some(({ position_id }) => position_id === positionId),
    );
    for (const company of companies) {
      if (!ids.includes(company.id)) continue;
      company.ownerId = owner?.sales_id;
      company.positionId = Number(positionId);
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
