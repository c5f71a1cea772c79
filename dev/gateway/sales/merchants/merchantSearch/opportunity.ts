/*
 * Shows clues as shops that may belong to known merchants, and lets a sender link the two. The
 * links map, from clue id to merchant id, is the only state: bindCompeteCompany changes it, and
 * the list and the details are built anew from it for each request.
 */
import {
  opportunityOperations,
  type PotentialStore,
} from '#/features/sales/merchants/merchantSearch/opportunity/operations';
import { type Handlers, pageOf, Refusal, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { isLost } from '#dev/samples/companies';
import { goods } from '#dev/samples/goods';

export const sampleParams = { PotentialStoreDetail: { compete_company_id: 800180 } };

export default ({ companies }: SampleRun): Handlers => {
  // There must be at least as many clues as lost merchants, since each of those takes one from the
  // end: of 10 clues, the first lost merchant gets clues[9].
  const clues = companies.filter(({ isClue }) => isClue);
  // The last shops are merchants who may have left for others.
  const links = new Map(
    companies.filter(isLost).map((company, index) => [clues[clues.length - 1 - index].id, company.id]),
  );
  const merchantOf = (clue: number) => companies.find(({ id }) => id === links.get(clue));
  const stores = () =>
    clues.map((clue): PotentialStore => {
      const merchant = merchantOf(clue.id);
      // A linked merchant's details replace those of the clue, but the id below stays the clue's,
      // because later requests find the shop by it.
      const { name, person, phone, address, lat, lon } = merchant ?? clue;
      return {
        id: clue.id,
        name,
        person,
        phone,
        address,
        company_id: merchant?.id ?? 0,
        location: { lat, lon },
      };
    });
  /** Those who order again. */
  const isWonBack = ({ id }: PotentialStore) => {
    // isLost is asked again here: a merchant who was lost when the links were made counts as soon
    // as he no longer is.
    const merchant = merchantOf(Number(id));
    return Boolean(merchant && !isLost(merchant));
  };
  return salesAnswersTo(opportunityOperations, {
    getOpportunitySort: () => ({ sort: [{ sort_name: '距离', is_default: 1 }, { sort_name: '需求金额' }] }),
    getOpportunityStoreList({ compete_type, page, sort_type }) {
      // '1' keeps the linked shops and any other type the unlinked ones, whose company_id is 0.
      const found = stores().filter(({ company_id }) => (compete_type === '1') === Boolean(company_id));
      if (sort_type === 2) found.reverse();
      return {
        total: found.length,
        totalv: found.filter(isWonBack).length,
        companines: pageOf(found, { pageNum: page }),
      };
    },
    getPotentialCompanyDetail({ compete_company_id }) {
      const info = stores().find(({ id }) => id === Number(compete_company_id));
      if (!info) throw new Refusal('商户不存在');
      // The coordinates go out twice, inside location and beside it.
      return {
        info: { ...info, ...info.location },
        sku: goods.slice(0, 4).map(({ name }, index) => ({ sku_name: name, sku_num: index + 2 })),
      };
    },
    bindCompeteCompany({ company_id, compete_company_id }) {
      // The ids become numbers because Map keys are compared by type too: under '800180'
      // merchantOf would find nothing. A second binding of the same shop replaces the first.
      links.set(Number(compete_company_id), Number(company_id));
      return {};
    },
  });
};
