import { useMemo } from 'react';
import { View } from '#/ui/common/primitives';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { Store } from '#/ui/sales/cards/Store/Store';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { ContactAddress, DeliverAddress, SearchAddress } from '#/ui/sales/cards/StoreListCard/contacts';
import type { MerchantListInfo } from '#/ui/sales/cards/StoreListCard/records';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { MulTags, Tags as NesTags } from '#/ui/sales/cards/StoreListCard/tags';
import { Sample } from './Sample';

const tag = (name: string, bg_color: string, font_color = '#FFFFFF') => ({
  name,
  style: { bg_color, font_color },
});

const merchant = (): StoreCardData => ({
  tpl_type: 'O',
  base_info: {
    company_info: { company_name: '香满园餐馆（春熙路店）', position_id: 61 },
    assist_info: {
      company_id: 1028836,
      address: '锦江区春熙路南段 16 号银石广场 B1 层 03 号',
      distance: '1.2km',
      bd_name: '李敏',
      driver_name: '王建国',
      owner: { owner_type: '1', label: '私海' },
    },
    main_tag: [tag('重点', '#3072F6'), tag('KA', '#FF9600')],
    assist_tag: [tag('川菜', '#3072F626', '#3072F6'), tag('已认证', '#30C79026', '#30C790')],
    assist_info_list: ['周三送货'],
  },
  alert_info: [{ name: '即将掉落公海', end_time: Math.floor(Date.now() / 1000) + 93_784 }],
  data_info: [
    {
      name: '今日下单额',
      format: '1,286.50',
      trend: 1,
      contrast_cycle: 1,
      contrast_type: 1,
      contrast_format: '12%',
    },
    { name: '客单价', format: '428', jump_type: 'Page' },
    { name: '本月频次', format: '9次' },
    { name: '未下单天数', format: '2天' },
    { name: '未拜访天数', format: '5天' },
  ],
  business_info: {
    has_reward: 1,
    reward_desc: '奖20元',
    list: [
      { quota_name: '蔬菜', quota_unit: '¥', assess_actual: 320, assess_target: 500 },
      { quota_name: '米面粮油', quota_unit: '¥', assess_actual: 0, assess_target: 800 },
      { quota_name: '冻品', quota_unit: '¥', assess_actual: 260, assess_target: 200, assess_status: 40 },
    ],
  },
  goods_info: ['胡萝卜', '小白菜（当季）', '笋子'].map(name => ({
    name,
    desc: '比上周便宜',
    sku_pic: '/gateway/images/goods/carrot.png',
  })),
  op_info: ['联系', '拜访', '路线', '推荐商品', '加入计划', '转交'].map(name => ({
    name,
    jump_type: 'Page',
  })),
  company_position_maintain_info: {
    is_add_next_plan: 0,
    is_attention: 0,
    remark: '老板下午三点后在店里',
    visit_plan_info: {
      plan_target: [{ tag: '新品', target: '介绍笋子，争取试菜两袋' }, { target: '了解周边新开的同类餐馆' }],
      complete_actions: [
        { action_desc: '拍摄门头照', action_status: 3, action_status_name: '已达成' },
        { action_desc: '推荐三件商品', action_status: 1, action_status_name: '未达成' },
      ],
      editable: true,
    },
  },
});

const crowded = (): StoreCardData => {
  const { base_info, ...rest } = merchant();
  return {
    ...rest,
    base_info: {
      ...base_info,
      company_info: { company_name: '成都市锦江区老街坊川味家常菜馆总店及外卖配送中心' },
      main_tag: ['重点', '连锁', '竞对', 'S3-1', '新开', '掉落保护', '已填销售码'].map(name =>
        tag(name, '#FF9600'),
      ),
      assist_tag: ['川菜', '已认证', '自主注册', '禁止分配', '使用系统', '成长期', '高潜力'].map(name =>
        tag(name, '#3072F626', '#3072F6'),
      ),
    },
    op_info: rest.op_info?.slice(0, 4),
  };
};

const listed: MerchantListInfo = {
  comp_id: 1028836,
  company_id: 1028836,
  comp_name: '老街面馆',
  comp_status: 1,
  certify_status: 1,
  nes_des: 'S1',
  is_erp: 1,
  grade_id: 3,
  today_order_money: 1286.5,
  normal_cycle_order_avg: 428,
  month_frequency: 9,
  last_order_days: 2,
  person_name: '张三',
  phone: '13812345678',
  driver_name: '王建国',
  address: '锦江区春熙路南段 16 号银石广场 B1 层 03 号',
  distance: '1.2km',
  location: { lat: 30.66, lon: 104.08 },
  highlight_person_name: '<span>张</span>三',
  highlight_address: '锦江区<span>春熙路</span>南段 16 号银石广场 B1 层 03 号',
  claim_op_bd_name: '李敏',
};

const endangered: MerchantListInfo = {
  ...listed,
  comp_name: '成都市锦江区老街坊川味家常菜馆',
  comp_status: -3,
  certify_status: 0,
  is_fast_quaylo: 1,
  allow_assign: 0,
  is_drop_protect: 1,
  is_bind_sale_code: 1,
  company_stage_name: '成长期',
  potential_level_name: '高潜力',
  will_drop_date: '05-12 掉落',
  drop_with_order: '缺单',
  drop_with_visit: '缺访',
  task_status: 2,
  claim_op_bd_name: '',
};

/** Merchants as lists show them. */
export default function MerchantCards() {
  const [usual, long] = useMemo(() => [merchant(), crowded()], []);
  return (
    <>
      <Sample name="Store">
        <View style={ground}>
          <Store data={usual} onPress={console.log} onMenuPress={console.log} onPlanPress={console.log} />
          <Store data={long} />
        </View>
      </Sample>
      <Sample name="Store of the sales apps">
        <View style={ground}>
          <StoreCardItem data={usual} />
          <Store plain data={long} showButtons={false} />
          <Store plain data={{ tpl_type: 'F', base_info: { company_info: { company_name: '新店' } } }} />
        </View>
      </Sample>
      <Sample name="StoreListCard">
        <View style={[ground, { paddingHorizontal: 10, paddingBottom: 12, gap: 12 }]}>
          <StoreListCard info={listed} goDetail={console.log} needSaler />
          <StoreListCard
            info={{ ...listed, comp_name: '老街坊川味家常菜馆', will_drop_date: '05-12 掉落' }}
          />
          <StoreListCard info={endangered} needSaler />
          <StoreListCard info={{ ...endangered, drop_with_brannock: '系统' }} needShowCard={false} />
        </View>
      </Sample>
      <Sample name="ContactAddress, SearchAddress, DeliverAddress">
        <ContactAddress info={listed} location={{ ...listed.location, distance: '1.2km' }} />
        <SearchAddress info={listed} location={{ ...listed.location, distance: '1.2km' }} />
        <SearchAddress isSimple info={listed} location={{ ...listed.location, distance: '1.2km' }} />
        <DeliverAddress info={listed} />
      </Sample>
      <Sample name="MulTags, Tags">
        <MulTags info={{ pay_way_name: '货到付款' }} />
        <MulTags
          info={{
            late_type: { text: '晚到', color: '#FF9600' },
            new_type: { text: '新开', color: '#30C790' },
          }}
        />
        <NesTags info={{ nes_status: 2 }} />
      </Sample>
    </>
  );
}

const ground = { marginHorizontal: -12, paddingTop: 12, backgroundColor: '$page_bg_color' } as const;
