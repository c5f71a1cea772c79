/*
 * Answers the searches of salespeople and managers with groups of company cards or of sellers.
 * comp_type picks which companies a search runs over, then cards matches, cuts and formats them.
 * The manager's search for sellers goes another way: it filters by name and works out today's
 * figures for each one found.
 */
import { searchOperations } from '#/features/sales/merchants/merchantSearch/shared/operations';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { periods } from '#dev/samples/dates';
import { isOwn, performanceOf } from '#dev/samples/performance';
import { salespersonRecord } from '../../blocks/salespeople';
import { companyCard, inPool } from '../../companyCards';
import { sellersFor } from '../../whose';
import { matches } from './matches';

const cards = (companies: SampleCompany[], body: RequestBody) => {
  // Without a limit everything is returned, as companies.length can't cut off a match. The offset
  // counts matches, not companies.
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

export default (run: SampleRun): Handlers => {
  const { companies } = run;
  return salesAnswersTo(searchOperations, {
    searchCompBySaler(body, person) {
      // '3' is the open pool and '2' the merchants of others; any other comp_type, or none, means
      // the sender's own. The answer is a list even though it holds a single group.
      if (body.comp_type === '3') return [group('公海', inPool(companies, 3, person.sales_id), body)];
      const isTheirs = isOwn(sellersFor(body, person));
      if (body.comp_type !== '2') return [group('我的商户', companies.filter(isTheirs), body)];
      // Clues and merchants without an owner are left out, since they are nobody's private ones.
      const ofOthers = companies.filter(company => !company.isClue && company.ownerId && !isTheirs(company));
      return [group('他人私海', ofOthers, body)];
    },
    searchCustomersByManager: (body, person) => [
      body.comp_type === '3'
        ? group('公海', inPool(companies, 3, person.sales_id), body)
        : group('销售商户', companies.filter(isOwn(sellersFor(body, person))), body),
    ],
    // Unlike the two searches above, this one answers with the bare group, not a list.
    searchPoiBySaler: body =>
      group(
        '待拓展',
        companies.filter(({ isClue }) => isClue),
        body,
      ),
    searchSalesByManager: (body, person) => ({
      name: '销售',
      sub_name: '查看更多销售',
      list: sellersFor(body, person)
        .filter(({ sales_name }) => sales_name.includes(body.search_word ?? ''))
        .map(seller => {
          // Giving one seller alone keeps the figures apart. The spread passes today's start and
          // end as the last two arguments.
          const { opened, back, active, orders, amount } = performanceOf(run, [seller], ...periods.today());
          // A key joins merchant and goods, so the same goods count once for each merchant who
          // bought them, however often he did. Five such pairs over two active merchants make a
          // sku_avg of 2.5; without active ones the divisor is 1, which avoids dividing by zero.
          const bought = orders.flatMap(({ company, lines }) =>
            lines.map(({ name }) => `${company.id} ${name}`),
          );
          return {
            ...salespersonRecord(run, seller),
            company_new: opened.length,
            company_resur: back.length,
            day_live: active.length,
            sku_avg: new Set(bought).size / (active.length || 1),
            all_money: amount,
            filter: 'all_money',
          };
        }),
    }),
    // Plain cards without a group around them, from pool 1.
    searchCompanyTmsList: (body, { sales_id }) => cards(inPool(companies, 1, sales_id), body),
  });
};
