import {
  opportunityOperations,
  type PotentialStore,
} from '#/features/sales/merchants/merchantSearch/opportunity/operations';
import { type Handlers, pageOf, Refusal, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';

export const sampleParams = { PotentialStoreDetail: { compete_company_id: 800180 } };

export default ({ companies }: SampleRun): Handlers => {
  const clues = companies.filter(({ isClue }) => isClue);
  // Every third shop is a registered merchant already.
  const links = new Map(
    clues.flatMap(({ id }, index) => (index % 3 === 1 ? [[id, companies[index].id]] : [])),
  );
  const stores = () =>
    clues.map((clue): PotentialStore => {
      const { id, name, person, phone, address, lat, lon } = clue;
      return {
        id,
        name,
        person,
        phone,
        address,
        company_id: links.get(id) ?? 0,
        location: { lat, lon },
      };
    });
  return salesAnswersTo(opportunityOperations, {
    getOpportunitySort: () => ({ sort: [{ sort_name: '距离', is_default: 1 }, { sort_name: '需求金额' }] }),
    getOpportunityStoreList({ compete_type, page, sort_type }) {
      const found = stores().filter(({ company_id }) => (compete_type === '1') === Boolean(company_id));
      if (sort_type === 2) found.reverse();
      return {
        total: found.length,
        totalv: compete_type === '1' ? 3 : 0,
        companines: pageOf(found, { pageNum: page }),
      };
    },
    getPotentialCompanyDetail({ compete_company_id }) {
      const info = stores().find(({ id }) => id === Number(compete_company_id));
      if (!info) throw new Refusal('商户不存在');
      return {
        info: { ...info, ...info.location },
        sku: goods.slice(0, 4).map(({ name }, index) => ({ sku_name: name, sku_num: index + 2 })),
      };
    },
    bindCompeteCompany({ company_id, compete_company_id }) {
      links.set(Number(compete_company_id), Number(company_id));
      return {};
    },
  });
};
