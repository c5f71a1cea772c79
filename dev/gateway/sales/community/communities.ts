import dayjs from 'dayjs';
import { communityOperations } from '#/features/sales/community/communities/operations';
import type { ClueRecord } from '#/features/sales/community/communities/shared/records';
import { same } from '#/platform/functions';
import { estates, leaders, placeOf, sampleCommunities } from '#dev/samples/communities';
import { type Handlers, pageOf, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { menu, options } from '../blocks';
import { type Order, sort, sorted } from './communities/order';
import {
  city,
  figures,
  groups,
  inOrder,
  members,
  membersOf,
  organisationOf,
  organisationsBelow,
  wayTo,
} from './communities/team';

const types = ['居民区', '写字楼', '学校周边'];

/** Both halves of each clue. Some lack one. */
const firstClues = (): ClueRecord[] =>
  estates.flatMap((name, index) => {
    const status = [0, 1, 3][index % 3];
    return [
      {
        kp_id: 8100 + index,
        poi_id: 8200 + index,
        poi_name: `${name}东门`,
        poi_address: `武侯区${name}路${index + 8}号`,
        type_name: '居民区',
        type: 1,
        org_name: '武侯组',
        org_id: 5301,
        province: '四川省',
        city: '成都市',
        region: '武侯区',
        location: placeOf(index),
        distance: `${(0.4 * (index + 1)).toFixed(1)}km`,
        person_name: leaders[index % leaders.length],
        phone: `139000810${String(index).padStart(2, '0')}`,
        id_card: '510107198001012345',
        wx_name: `wx_${8100 + index}`,
        wx_num: 60 + index,
        kp_address: `武侯区${name}路${index + 8}号2栋`,
        status,
        status_code: index === 4 ? 4 : 0,
        operator_reason: status === 3 ? '门头照片看不清，请重新拍摄' : '',
        create_time: dayjs().subtract(index, 'day').format('YYYY-MM-DD HH:mm'),
      },
    ];
  });

/** The state of a leader who is a partner already is told in words. */
const leaderOf = (clue: ClueRecord) => ({
  ...clue,
  status: clue.status_code === 4 ? '已是合伙人' : clue.status,
});

export default ({ companies }: SampleRun): Handlers => {
  const merchantOf = (id: unknown) => companies.find(company => same(company.id, id));
  let clues = firstClues();
  const find = ({ kp_id, poi_id }: { kp_id?: unknown; poi_id?: unknown }) =>
    clues.find(
      clue =>
        (kp_id !== undefined && String(clue.kp_id) === String(kp_id)) ||
        (poi_id !== undefined && String(clue.poi_id) === String(poi_id)),
    );
  const store = (change: ClueRecord) => {
    const known = find(change);
    const clue = { status: 0, create_time: dayjs().format('YYYY-MM-DD HH:mm'), ...known, ...change };
    clues = known ? clues.map(other => (other === known ? clue : other)) : [clue, ...clues];
  };
  let lastId = 8900;
  return salesAnswersTo(communityOperations, {
    getAllCommunityType: () => types,
    updateKpClue({ kp_id = ++lastId, ...leader }) {
      store({ ...leader, kp_id });
      return { kp_id };
    },
    updatePoiClue({ poi_id = ++lastId, kp_id, target_location: location, ...place }) {
      store({
        ...place,
        ...(kp_id && { kp_id }),
        poi_id,
        location,
        type_name: types[Number(place.type) - 1],
      });
      return { poi_id };
    },
    poiClueSubmitVerify({ poi_id }) {
      if (!find({ poi_id })) throw new Refusal('线索已被删除');
      store({ poi_id, status: 1 });
      return '提交成功，请等待审核';
    },

    getCommunityFilter: () => ({
      common_use_filter: {
        data: [{ key: 'size', filter_name: '群人数', menu: options('100人以下', '100人以上') }],
      },
      sort,
    }),
    getClueFilter: () => ({
      common_use_filter: {
        data: [{ key: 'status', filter_name: '审核状态', menu: options('审核中', '已通过', '已驳回') }],
      },
      sort,
    }),
    communitySearch({ limit, offset, match, filter, mock_bd_id }) {
      const { name = '' } = (match ?? {}) as { name?: string };
      const { size = [], ...order } = (filter ?? {}) as { size?: number[] } & Order;
      const rows = sampleCommunities
        // A manager sees those of the salesperson whom he looks at.
        .filter((_, index) => !mock_bd_id || index % 3 === Number(mock_bd_id) % 3)
        .filter(({ community_name = '' }) => community_name.includes(name))
        .filter(
          ({ tag_content }) => size.length === 0 || size.includes(Number(tag_content?.[0].val) < 100 ? 1 : 2),
        );
      return { total: rows.length, rows: sorted(rows, order).slice(offset, offset + limit) };
    },
    getCommunityDetail({ community_id }) {
      const community = sampleCommunities.find(other => String(other.community_id) === String(community_id));
      if (!community) throw new Refusal('社群已关闭');
      return {
        ...community,
        poi_name: community.community_name,
        org_name: '武侯组',
        type_name: types[0],
        poi_address: `武侯区${community.community_name}东门`,
        person_name: community.kp_name,
        phone: community.kp_phone,
        id_card: '510107198001012345',
      };
    },
    searchClueRel({ limit, offset, match, filter }) {
      const { poi_name = '' } = (match ?? {}) as { poi_name?: string };
      const {
        status = [],
        poi_status = status,
        ...order
      } = (filter ?? {}) as Record<'status' | 'poi_status', unknown[] | undefined> & Order;
      const rows = clues
        .filter(clue => clue.poi_name?.includes(poi_name))
        .filter(clue => poi_status.length === 0 || poi_status.includes(clue.status));
      return { total: rows.length, rows: sorted(rows, order).slice(offset, offset + limit) };
    },
    getCommunityKpClue: ({ offset, limit }) => ({
      row: clues
        .filter(({ kp_id }) => kp_id)
        .slice(offset, offset + limit)
        .map(leaderOf),
    }),
    getCommunityPoiClue: ({ offset, limit }) => ({
      row: clues.filter(({ poi_id }) => poi_id).slice(offset, offset + Number(limit)),
    }),
    getClueDetail(keys) {
      const clue = find(keys);
      if (!clue) throw new Refusal('线索已被删除');
      return { kp_info: leaderOf(clue), poi_info: clue };
    },
    deleteClue(keys) {
      const clue = find(keys);
      clues = clues.filter(other => other !== clue);
    },

    getLevelMenu: () => menu({ 0: '全部', 1: '100元以上', 2: '500元以上' }),
    getHlBdPerformance: ({ date_type = 0, amount_type = 0 }) => {
      const days = [1, 7, 1, 30, 30][date_type] ?? 1;
      const part = 1 / (1 + amount_type);
      return {
        community_cnt: 20,
        amount: (3260 * days * part).toFixed(2),
        community_purchase_count: Math.ceil(14 * part),
        community_amount_avg: '232.8',
        community_amount_avg_desc: '下单额除以下单社群数',
        community_new: days,
        community_new_desc: '所选时间内开通的社群',
        user_new: 6 * days,
        user_new_desc: '第一次下单的用户',
        user_cnt: 98 * days,
        user_amount_avg: '33.2',
        community_sku_avg: '18',
        gross_profit_margin: (412 * days * part).toFixed(2),
        gross_profit_margin_rate: '12.6%',
      };
    },
    getCManagerPerformance: ({ date_type = 0 }) => ({
      all_money: 48_200 * ([1, 7, 1, 30, 30][date_type] ?? 1),
      day_live: 186,
      community_avg: 259.1,
    }),
    getBdPerformance: ({ date_type = 0 }) => ({
      all_money: 3260 * ([1, 7, 1, 30, 30][date_type] ?? 1),
      day_live: 14,
      community_avg: 232.8,
    }),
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
    getAllKzStoreOrgInfo: () => [
      {
        id: city.org_id,
        element_name: city.org_name,
        children: groups.map(({ org_id: id, org_name: element_name }) => ({ id, element_name })),
      },
      { id: 2, element_name: '绵阳' },
    ],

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
    getOrgTreeNames: ({ org_id }) => wayTo(organisationOf(org_id)),
    getCSalerList({ date_type, filter, org_id, page = 1, limit = 10 }) {
      const rows = inOrder(membersOf(organisationOf(org_id)), date_type, filter);
      return { list: pageOf(rows, { pageNum: page, pageSize: limit }), bd_count: rows.length };
    },
    getCOrgListForManager({ date_type, filter, org_id }) {
      return { list: inOrder(organisationsBelow(org_id), date_type, filter) };
    },
    getSalerList: ({ filter }) => ({
      list: members.filter(({ bd_name = '' }) => bd_name.includes(filter.name ?? '')),
    }),
    fetchCurrHistoryNum: () => ({ newIncreasedNum: 3, dropOutNum: 1 }),
  });
};

export const sampleParams = {
  Association: { companyId: 10_001 },
  CSaleDetail: { saleId: '5100', saleName: '陈晓', positionId: 6100 },
  AssociationDetail: { community_id: 92_001 },
  AddEditCommunity: { itemInfo: { kp_id: 8100 } },
  MsgConfirm: { itemInfo: firstClues()[0] },
  ViewClueDetail: { tempInfo: { kp_id: 8102, poi_id: 8202, listType: 'KP+POI' } },
};
