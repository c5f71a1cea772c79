/*
 * Searches one pool of companies by the fields that a request names and returns a page of cards.
 * The matching is left to matches, which this search shares with the grouped one.
 */
import { merchantSearchOperations } from '#/features/sales/merchants/merchantSearch/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { companyCard, inPool } from '../companyCards';
import { matches } from './merchantSearch/matches';

export const sampleParams = {
  ViewSearchAllCompany: { keyword: '馆' },
  ViewCommonSearch: { type: { name: '手机号', key: 'phone' } },
  ViewInputJust: { value: '馆' },
};

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(merchantSearchOperations, {
    searchCompany(body, { sales_id }) {
      // comp_type 6 searches pool 1 and any other type pool 3. Matching comes before the slice, so
      // offset and total both count matches.
      const found = inPool(companies, body.comp_type === 6 ? 1 : 3, sales_id).filter(matches(body));
      return {
        companies: found
          .slice(body.offset, body.offset + body.limit)
          .map(company => companyCard(company, body.tpl_type, body.point ?? undefined)),
        total: found.length,
      };
    },
  });
