import { relationOperations } from '#/features/sales/teams/salespeople/relations/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { companyCard, inPool } from '../../companyCards';

const kinds = [
  { key_en: 'new_open', key_name: '新开', key_value: 1 },
  { key_en: 'relive', key_name: '复活', key_value: 2 },
  { key_en: 'dropped', key_name: '掉落', key_value: 3 },
  { key_en: 'will_legacy', key_name: '预计流转', key_value: 4 },
];

/** So many merchants changed that day. */
const countOf = (dateKey: string, status: number) => 2 + ((Number(dateKey.slice(-2)) + status) % 4);

export const sampleParams = { ViewDateChoseForStoresRelationship: { monthBefore: 1 } };

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(relationOperations, {
    getCompanyChangeListTab: () => kinds,
    fetchCompanyHistoryList({ status, dateKey, point }, { sales_id }) {
      const changed = inPool(companies, 1, sales_id).slice(status * 4, status * 4 + countOf(dateKey, status));
      if (status !== 3) return changed.map(company => companyCard(company, 'A', point));
      return changed.map(({ id, name }) => ({
        companyId: id,
        companyName: name,
        extraInfoText: '30天未下单，已掉入公海',
      }));
    },
    historyStatInfo: ({ dateKey }) =>
      kinds
        .slice(0, 3)
        .map(({ key_name, key_value }) => ({ name: key_name, value: countOf(dateKey, key_value) })),
    getBdQuotaInfo: () => [
      { name: '预计流入', value: 3, desc: '7天内可能成为您的商户' },
      { name: '预计流出', value: 5, desc: '7天内可能掉入公海的商户' },
      { name: '预计净增', value: -2 },
    ],
  });
