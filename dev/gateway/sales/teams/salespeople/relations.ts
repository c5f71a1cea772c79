/*
 * Tells which merchants joined, came back or dropped out on a day, and what movement is to be
 * expected. changesOn works out the lists of one day under the numbers that `kinds` gives them;
 * the list request picks one of them, and the statistics count them. The forecast doesn't use
 * changesOn but looks at idle days and recent visits as of today.
 */
import dayjs from 'dayjs';
import {
  type ChangedMerchant,
  relationOperations,
} from '#/features/sales/teams/salespeople/relations/operations';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { communitiesOf, communityWork } from '#dev/samples/communities';
import { LOST_AFTER } from '#dev/samples/companies';
import { performanceOf } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { companyCard } from '../../companyCards';
import { sellersFor } from '../../whose';

/**
 * The values 1 to 3 are the keys of what changesOn returns, so both have to change together. Kind
 * 4 has no list there.
 */
const kinds = [
  { key_en: 'new_open', key_name: '新开', key_value: 1 },
  { key_en: 'relive', key_name: '复活', key_value: 2 },
  { key_en: 'dropped', key_name: '掉落', key_value: 3 },
  { key_en: 'will_legacy', key_name: '预计流转', key_value: 4 },
];

export const sampleParams = { ViewDateChoseForStoresRelationship: { monthBefore: 1 } };

export default (run: SampleRun): Handlers => {
  /** Whom each kind of change happened to on a day. Community salespeople have communities in place of merchants. */
  function changesOn(body: RequestBody, person: SampleSalesperson): Record<number, ChangedMerchant[]> {
    // The key has to be text: dayjs would take a number such as 20250301 for milliseconds since
    // 1970.
    const day = dayjs(String(body.dateKey));
    const sellers = sellersFor(body, person);
    const { opened, back, companies } = performanceOf(run, sellers, day);
    // idleDays runs up to today, so the day of dropping is counted back from now. A merchant idle
    // for LOST_AFTER + 2 days dropped out the day before yesterday.
    const dropped = companies.filter(({ idleDays }) =>
      dayjs()
        .subtract(idleDays - LOST_AFTER, 'day')
        .isSame(day, 'day'),
    );
    const communities = communityWork(communitiesOf(sellers), day).opened;
    return {
      1: [
        ...opened.map(company => companyCard(company, 'A', body.point)),
        ...communities.map(({ id, name, leader }) => ({
          companyId: id,
          companyName: name,
          extraInfoText: `团长${leader}开通了社群`,
        })),
      ],
      2: back.map(company => companyCard(company, 'A', body.point)),
      3: dropped.map(({ id, name }) => ({
        companyId: id,
        companyName: name,
        extraInfoText: `${LOST_AFTER}天未下单`,
      })),
    };
  }

  return salesAnswersTo(relationOperations, {
    getCompanyChangeListTab: () => kinds,
    // Kind 4 and unknown kinds get an empty list.
    fetchCompanyHistoryList: (body, person) => changesOn(body, person)[body.status] ?? [],
    historyStatInfo(body, person) {
      const changes = changesOn(body, person);
      // Without the slice, kind 4 would read the length of undefined and throw.
      return kinds
        .slice(0, 3)
        .map(({ key_name, key_value }) => ({ name: key_name, value: changes[key_value].length }));
    },
    getBdQuotaInfo(body, person) {
      const sellers = sellersFor(body, person);
      const { companies } = performanceOf(run, sellers, dayjs());
      const leaving = companies.filter(({ idleDays }) => idleDays > 0 && idleDays < LOST_AFTER).length;
      // Visits to leads by these sellers. diff cuts off fractions, so a visit that began six days
      // and 23 hours ago still counts.
      const visited = run.visits.list(
        ({ company, salesId, begin }) =>
          Boolean(company.isClue) &&
          sellers.some(({ sales_id }) => sales_id === salesId) &&
          dayjs().diff(begin, 'day') < 7,
      );
      // A lead visited several times is expected once. The net figure below may be negative.
      const coming = new Set(visited.map(({ company }) => company)).size;
      return [
        { name: '预计流入', value: coming, desc: '最近7天拜访过、还未下单的商户' },
        { name: '预计流出', value: leaving, desc: '7天内可能掉落的商户' },
        { name: '预计净增', value: coming - leaving },
      ];
    },
  });
};
