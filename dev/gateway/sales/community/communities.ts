import dayjs from 'dayjs';
import { communityOperations } from '#/features/sales/community/communities/operations';
import type { Community } from '#/features/sales/community/communities/shared/records';
import { relationOperations } from '#/features/sales/teams/salespeople/relations/operations';
import { same } from '#/platform/functions';
import { communities, communitiesOf, communityWork, type SampleCommunity } from '#dev/samples/communities';
import { pathTo } from '#dev/samples/organisations';
import { sellersIn } from '#dev/samples/sellers';
import { type Handlers, pageOf, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { menu, options } from '../blocks';
import { ownOf, sellersFor } from '../whose';
import { clueBook, types } from './communities/clues';
import { type Order, sort, sorted, withDistance } from './communities/order';
import { figures, groupsIn, members, ownFigures, soldBy, treeBelow } from './communities/team';

/** Stands for no restriction in its group. */
const unlimited = { filter_name: '不限', value: [] };

/** A community as lists show it. */
function cardOf(community: SampleCommunity): Community {
  const { id, name, leader, phone, lat, lon, opened, seller, users } = community;
  const [today, month] = [dayjs(), dayjs().startOf('month')].map(from =>
    communityWork([community], from, dayjs()),
  );
  const recent = communityWork([community], dayjs().subtract(29, 'day'), dayjs());
  const regulars = new Set(
    recent.orders
      .filter(({ user }, place) => recent.orders[place - 1]?.user === user)
      .map(({ user }) => user),
  );
  const rate = recent.users ? Math.round((100 * regulars.size) / recent.users) : 0;
  return {
    community_id: id,
    community_name: name,
    kp_name: leader,
    kp_phone: phone,
    location: { lat, lon },
    create_time: opened.format('YYYY-MM-DD'),
    bd_id: seller.sales_id,
    position_id: seller.position_id,
    tag_content: [
      { val: users, desc: '群人数', detail: '社区群里的人数' },
      { val: today.users, desc: '今日下单', detail: '今天下单的用户数' },
      { val: month.amount, desc: '本月GMV', detail: '本月的下单金额' },
      { val: `${rate}%`, desc: '复购率', detail: '30天内下单两次以上的用户' },
    ],
  };
}

export default ({ companies, ask }: SampleRun): Handlers => {
  const merchantOf = (id: unknown) => companies.find(company => same(company.id, id));
  const cluesOf = ownOf(clueBook);
  let lastId = 8900;
  return salesAnswersTo(communityOperations, {
    getAllCommunityType: () => types,
    updateKpClue({ kp_id = ++lastId, ...leader }, person) {
      cluesOf(person).storeLeader({ ...leader, kp_id });
      return { kp_id };
    },
    updatePoiClue({ poi_id = ++lastId, ...place }, person) {
      cluesOf(person).storePlace({ ...place, poi_id });
      return { poi_id };
    },
    poiClueSubmitVerify(keys, person) {
      cluesOf(person).submit(keys);
      return '提交成功，请等待审核';
    },

    getCommunityFilter: () => ({
      common_use_filter: {
        data: [
          { key: 'size', filter_name: '群人数', menu: [unlimited, ...options('100人以下', '100人以上')] },
        ],
      },
      sort,
    }),
    getClueFilter: () => ({
      common_use_filter: {
        data: [
          {
            key: 'status',
            filter_name: '审核状态',
            menu: [unlimited, ...options('审核中', '已通过', '已驳回')],
          },
        ],
      },
      sort,
    }),
    communitySearch(body, person) {
      const { name = '' } = (body.match ?? {}) as { name?: string };
      const { size = [], ...order } = (body.filter ?? {}) as { size?: number[] } & Order;
      const found = communitiesOf(sellersFor(body, person))
        .filter(community => community.name.includes(name))
        .filter(({ users }) => size.length === 0 || size.includes(users < 100 ? 1 : 2));
      const rows = sorted(found.map(cardOf), order, body.point).slice(body.offset, body.offset + body.limit);
      return { total: found.length, rows: rows.map(row => withDistance(row, body.point)) };
    },
    getCommunityDetail({ community_id, point }) {
      const community = communities.find(({ id }) => same(id, community_id));
      if (!community) throw new Refusal('社群已关闭');
      const { name, seller, leader, phone, address } = community;
      return {
        ...withDistance(cardOf(community), point),
        poi_name: name,
        org_name: seller.org_name,
        type_name: types[0],
        poi_address: address,
        person_name: leader,
        phone,
        id_card: '510107198001012345',
      };
    },
    searchClueRel({ limit, offset, match, filter, point }, person) {
      const { poi_name = '' } = (match ?? {}) as { poi_name?: string };
      const {
        status = [],
        poi_status = status,
        ...order
      } = (filter ?? {}) as Record<'status' | 'poi_status', unknown[] | undefined> & Order;
      const found = cluesOf(person)
        .relations()
        .filter(clue => clue.poi_name?.includes(poi_name))
        .filter(clue => poi_status.length === 0 || poi_status.includes(clue.status));
      const rows = sorted(found, order, point).slice(offset, offset + limit);
      return { total: found.length, rows: rows.map(clue => withDistance(clue, point)) };
    },
    getCommunityKpClue: ({ offset, limit }, person) => ({
      row: cluesOf(person)
        .leaders()
        .slice(offset, offset + limit),
    }),
    getCommunityPoiClue: ({ offset, limit, point }, person) => ({
      row: cluesOf(person)
        .places()
        .slice(offset, offset + Number(limit))
        .map(clue => withDistance(clue, point)),
    }),
    getClueDetail: (keys, person) => cluesOf(person).detail(keys),
    deleteClue: (keys, person) => cluesOf(person).remove(keys),

    getLevelMenu: () => menu({ 0: '全部', 1: '100元以上', 2: '500元以上' }),
    getHlBdPerformance: (body, person) =>
      ownFigures(sellersFor(body, person), body.date_type, [0, 100, 500][body.amount_type ?? 0]),
    getCManagerPerformance: (body, person) => soldBy(sellersFor(body, person), body.date_type),
    getBdPerformance: (body, person) => soldBy(sellersFor(body, person), body.date_type),
    getKzStoreInfo: ({ company_id }) => ({
      company_name: merchantOf(company_id)?.name ?? `川味小馆${company_id}`,
      address: merchantOf(company_id)?.address ?? '武侯区一环路南三段9号',
      group_name: '李阿姨',
      id_card: '510107198001012345',
      phone: '13900081000',
    }),
    applyKzStore({ company_id, hl_org_id, id_card = '' }) {
      if (!hl_org_id) throw new Refusal('请选择关联组织');
      if (id_card.length !== 18) throw new Refusal('身份证号格式错误');
      const merchant = merchantOf(company_id);
      if (merchant) merchant.isCommunity = true;
    },
    getAllKzStoreOrgInfo: () => treeBelow(0),

    getCitySort: () =>
      ['下单额', '下单社群数', '社群客单价'].map((filter_name, place) => ({
        filter_name,
        key: figures[place],
        menu: [
          { name: '从低到高', value: 1 },
          { name: '从高到低', value: 2 },
        ],
      })),
    getOrgUserType: () => [
      { name: '按销售', value: 1, is_default: 1 },
      { name: '按组织', value: 2 },
    ],
    getOrgTreeNames: ({ org_id }) =>
      pathTo(Number(org_id)).map(({ org_id, org_name }) => ({ org_id, org_name })),
    getCSalerList(query) {
      const rows = members(sellersIn(Number(query.org_id)), query);
      return { list: pageOf(rows, { pageNum: query.page, pageSize: query.limit }), bd_count: rows.length };
    },
    getCOrgListForManager: query => ({ list: groupsIn(query) }),
    getSalerList: (query, person) => ({
      list: members(sellersFor(query, person), query).filter(({ bd_name = '' }) =>
        bd_name.includes(query.filter.name ?? ''),
      ),
    }),
    async fetchCurrHistoryNum(body, person) {
      const dateKey = dayjs().format('YYYYMMDD');
      const [opened, , dropped] = await ask(
        relationOperations,
        'historyStatInfo',
        { ...body, dateKey },
        person,
      );
      return { newIncreasedNum: opened.value, dropOutNum: dropped.value };
    },
  });
};

export const sampleParams = {
  Association: { companyId: 10_001 },
  CSaleDetail: { saleId: '60110', saleName: '陈晓', positionId: 7112 },
  AssociationDetail: { community_id: 92_001 },
  AddEditCommunity: { itemInfo: { kp_id: 8100 } },
  MsgConfirm: { itemInfo: clueBook().relations()[0] },
  ViewClueDetail: { tempInfo: { kp_id: 8102, poi_id: 8202, listType: 'KP+POI' } },
};
