/*
 * Serves the list of clues, meaning companies with isClue set, along with its sort menu and the
 * sender's running visit. A list request is narrowed, sorted and only then cut to a page, so total
 * counts the matches of all pages.
 */
import { merchantListOperations } from '#/features/sales/merchants/merchantList/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { filtered } from '../blocks';
import { companyCard } from '../companyCards';

export default ({ companies, visits }: SampleRun): Handlers =>
  salesAnswersTo(merchantListOperations, {
    getPoiFilterMenu: () => [
      { sort_name: '距离', value: 5, is_default: 1 },
      { sort_name: '创建时间', value: 6 },
    ],
    getPoiListV3(body) {
      // Half of the clues are the sender's own.
      const clues = companies.filter(
        ({ isClue, id }) => isClue && (body.filter_condition === 1 || id % 2 === 0),
      );
      const found = filtered(clues, body);
      // 6 is the second entry of the menu above; it puts the highest id first. sort_type 2 then
      // turns round whatever order there is, so both together give the lowest id first.
      if (body.sort_name === 6) found.sort((one, other) => other.id - one.id);
      if (body.sort_type === 2) found.reverse();
      return {
        companies: found
          .slice(body.offset, body.offset + body.limit)
          .map(company => companyCard(company, body.tpl_type, body.point)),
        total: found.length,
      };
    },
    getVisitStatus: (_, { sales_id }) => ({ company_id: visits.running(sales_id)?.company.id ?? 0 }),
  });
