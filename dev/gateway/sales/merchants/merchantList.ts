import { merchantListOperations } from '#/features/sales/merchants/merchantList/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { filtered } from '../blocks';
import { companyCard } from '../companyCards';

export default ({ companies, visits }: SampleRun): Handlers =>
  salesAnswersTo(merchantListOperations, {
    getPoiListV3(body) {
      // Half of the clues are the sender's own.
      const clues = companies.filter(
        ({ isClue, id }) => isClue && (body.filter_condition === 1 || id % 2 === 0),
      );
      const found = filtered(clues, body);
      return {
        companies: found
          .slice(body.offset, body.offset + body.limit)
          .map(company => companyCard(company, body.tpl_type, body.point)),
        total: found.length,
      };
    },
    getVisitStatus: (_, { sales_id }) => ({ company_id: visits.running(sales_id)?.company.id ?? 0 }),
  });
