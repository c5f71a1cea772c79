import { searchOperations } from '#/features/sales/merchants/merchantSearch/shared/operations';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { salespeopleNamed } from '../../blocks/salespeople';
import { companyCard, inPool } from '../../companyCards';
import { matches } from './matches';

const cards = (companies: SampleCompany[], body: RequestBody) => {
  const { offset = 0, limit = companies.length, tpl_type, point } = body;
  return companies
    .filter(matches(body))
    .slice(offset, offset + limit)
    .map(company => companyCard(company, tpl_type, point));
};

const group = (name: string, companies: SampleCompany[], body: RequestBody) => ({
  name,
  sub_name: `查看更多${name}`,
  list: cards(companies, body),
});

export default ({ companies }: SampleRun): Handlers => {
  const ofOthers = (salesId: number) =>
    companies.filter(({ ownerId, isClue }) => !isClue && ownerId && ownerId !== salesId);
  return salesAnswersTo(searchOperations, {
    searchCompBySaler(body, { sales_id }) {
      if (body.comp_type === '2') return [group('他人私海', ofOthers(sales_id), body)];
      if (body.comp_type === '3') return [group('公海', inPool(companies, 3, sales_id), body)];
      return [group('我的商户', inPool(companies, 1, sales_id), body)];
    },
    searchCustomersByManager: (body, { sales_id }) => [
      body.comp_type === '3'
        ? group('公海', inPool(companies, 3, sales_id), body)
        : group('销售商户', ofOthers(sales_id), body),
    ],
    searchPoiBySaler: body =>
      group(
        '待拓展',
        companies.filter(({ isClue }) => isClue),
        body,
      ),
    searchSalesByManager: ({ search_word }) => ({
      name: '销售',
      sub_name: '查看更多销售',
      list: salespeopleNamed(companies, search_word).map(({ list = [], ...person }) => ({
        ...person,
        company_new: 2,
        company_resur: 1,
        day_live: Number(list[2].value),
        sku_avg: 6.5,
        all_money: Number(list[0].value),
        filter: 'all_money',
      })),
    }),
    searchCompanyTmsList: (body, { sales_id }) => cards(inPool(companies, 1, sales_id), body),
  });
};
