/*
 * Shows the cards salespeople see, from targets and rankings to visits, messages and after-sale
 * cases. Longer records are constants above the component, and short ones are written into the
 * props. Several cards appear twice, once with full data and once with little, so that the layout
 * without the optional fields can be seen too. The component keeps no state, and the handlers that
 * are given only print their arguments.
 */
import { View } from '#/ui/common/primitives';
import { AfterSale } from '#/ui/sales/cards/AfterSale';
import { AfterSaleCardV2 } from '#/ui/sales/cards/AfterSale/AfterSaleCardV2';
import { BasicLink } from '#/ui/sales/cards/BasicLink';
import { DropMsg } from '#/ui/sales/cards/DropMsg';
import { GMVRankCard } from '#/ui/sales/cards/GMVRankCard';
import { InnovationStore } from '#/ui/sales/cards/InnovationStore';
import { TargetSwiperCard } from '#/ui/sales/cards/TargetSwiperCard';
import { VisitRecordCard } from '#/ui/sales/cards/VisitRecordCard';
import { Sample } from './Sample';

/**
 * One picture serves the after-sale case, the first visit record and the AfterSaleCardV2 sample,
 * so changing the path changes all three.
 */
const carrot = '/gateway/images/goods/carrot.png';

/**
 * Two targets, one under way and one reached. The process field is a fraction and not a
 * percentage: 12.86万 of 20万 is 0.643, written as 0.64, and 15 of 15 is 1. It is typed by hand, so
 * it must be adjusted whenever current or total changes. Current and total come as text with a
 * unit in the first target and as plain numbers in the second, which also leaves out tagList and
 * showMore.
 */
const targets = [
  {
    titleName: '五月下单目标',
    tagList: ['必达', '团队'],
    showMore: true,
    name: '下单金额',
    current: '12.86万',
    total: '20万',
    unitName: '元',
    process: 0.64,
    timeInfo: '2024-05-01 至 2024-05-31',
    color: '#3072F6',
  },
  {
    titleName: '新开商户',
    name: '首次下单的商户',
    current: 15,
    total: 15,
    unitName: '家',
    process: 1,
    timeInfo: '已提前 6 天完成',
    color: '#30C790',
    status: 3,
  },
];

/**
 * The same message goes to all three DropMsg samples, so any difference between them comes from
 * the type and audio props and not from the content. The two buttons carry their own type and
 * colours, and only the second sets a text colour.
 */
const message = {
  panel: {
    header: { title: '商户催单', icon: '/gateway/images/icon/notice.png' },
    body: {
      title: '老街面馆',
      content: '商户反馈今天的小白菜还没有送到，请尽快联系司机确认预计到达时间，并回复商户。',
      time: '05-06 09:12',
    },
    bottom: {
      button: [
        { content: '我知道了', bg_color: '#FFFFFF', type: 'cancel' },
        { content: '立即查看', bg_color: '#3072F6', color: '#FFFFFF', type: 'confirm' },
      ],
    },
  },
};

/**
 * A rejected case with most of its texts made long, so that wrapping and cutting off can be seen.
 * In the list only the second row has a status, which shows a row with and without one. Labels in
 * left bring their own colon, and the footer buttons bring their own colours.
 */
const afterSale = {
  headerIcon: '/gateway/images/icon/shop.png',
  name: '高新区天府大道北段新鲜蔬菜批发供应站',
  compId: 1028836,
  headerRight: '退货退款',
  uri: carrot,
  ssuName: '胡萝卜（当季）约 5 斤装',
  format: '5斤/袋',
  list: [
    { left: '申请时间：', right: '2024-05-06 08:30' },
    { left: '申请数量：', right: '3 袋', status: '已核实' },
  ],
  currentStatus: '驳回',
  statusColor: '#FF5615',
  reason: '照片不清楚，看不到商品的问题，请重新拍摄',
  footData: [
    { title: '联系商户', color: '#333333', borderColor: '#DDDDDD' },
    { title: '重新提交', color: '#3072F6', borderColor: '#3072F6' },
  ],
};

/** What salespeople see of their targets, merchants, visits and cases. */
export default function CardsOfSales() {
  // The target cards sit in a box with a negative side margin of 12, which lets the grey
  // background reach past the sample's content on both sides. They are shown with two targets and
  // then with one, where there is nothing to swipe to. The second visit record has no title, tags
  // or picture but a stateDesc, and the second InnovationStore has a max_score without a
  // cur_score. In GMVRankCard, last is text because of its comma, while next is a plain number.
  return (
    <>
      <Sample name="TargetSwiperCard">
        <View style={{ marginHorizontal: -12, paddingVertical: 12, backgroundColor: '$page_bg_color' }}>
          <TargetSwiperCard
            data={targets}
            onClick={console.log}
            dotColor="#CCCCCC"
            activeDotColor="#3072F6"
          />
          <TargetSwiperCard data={targets.slice(0, 1)} />
        </View>
      </Sample>
      <Sample name="GMVRankCard">
        <GMVRankCard
          data={{
            rank: 8,
            randUnit: '名',
            lastDesc: '距上一名差',
            last: '1,208',
            lastUnit: '元',
            nextDesc: '领先下一名',
            next: 860,
            nextUnit: '元',
            uri: '/gateway/images/icon/rank.png',
          }}
          header={{ title: '销售额排名', arrow: true, arrowText: '查看全部' }}
          styles={{ image: { position: 'absolute', top: 50, right: 16 } }}
        />
      </Sample>
      <Sample name="BasicLink">
        <BasicLink
          data={{
            company_name: '香满园餐馆（春熙路店）',
            main_tags: [{ name: '重点', style: { bg_color: '#3072F6', font_color: '#FFFFFF' } }],
            assist_list: [
              { icon_name: 'ic_position', desc: '1.2km', text_color: '#3072F6' },
              { icon_name: 'ic_call', desc: '联系商户', text_color: '#30C790' },
              { desc: '最近下单 05-03' },
            ],
          }}
          onLinkPress={console.log}
        />
      </Sample>
      <Sample name="VisitRecordCard">
        <VisitRecordCard
          title="香满园餐馆（春熙路店）"
          subTitle="2024-05-06 10:20"
          tags={['新品推荐', '催单', '售后处理', '了解需求', '价格沟通', '活动宣传']}
          desc="老板对新到的笋子感兴趣，想先要两袋试菜。最近周边新开了两家同类餐馆，客流有下降，下周再来看看活动的效果。"
          image={carrot}
          tip="销售：李敏"
        />
        <VisitRecordCard
          subTitle="2024-05-05 16:40"
          stateDesc="未接通"
          desc="电话未接通,无拜访内容"
          tip="销售：李敏"
        />
      </Sample>
      <Sample name="InnovationStore">
        <InnovationStore
          data={{
            company_name: '小南国私房菜',
            company_id: 1029310,
            tags: [{ name: '首单', style: { bg_color: '#FF9600', font_color: '#FFFFFF' } }],
            end_time: '2024-05-31',
            max_score: 100,
            cur_score: 30,
          }}
        />
        <InnovationStore data={{ company_name: '天府食堂', company_id: 1029311, max_score: 80 }} />
      </Sample>
      <Sample name="DropMsg: alert, embed, list">
        <DropMsg item={message} onPress={console.log} />
        <DropMsg item={message} type="embed" audio={{ currentTime: 75, playableDuration: 3725 }} />
        <DropMsg item={message} type="list" />
      </Sample>
      <Sample name="AfterSale, AfterSaleCardV2">
        <AfterSale.Card data={afterSale} onPressContent={console.log} onPressFooter={console.log} />
        <AfterSaleCardV2
          data={{
            time: '2024-05-06 08:30',
            type_desc: '缺货赔付',
            supplier_name: '川蔬直供',
            delivery_name: '自营配送',
            image: carrot,
            title: '胡萝卜（当季）约 5 斤装',
            desc: '送到时少了一袋',
            detail: [
              { name: '申请', current: 3, total: 12, unit: '袋' },
              { name: '金额', total: '36.50', unit: '元' },
            ],
            user_role_str: '待司机处理',
            current_status: '请在今天 18:00 前取回商品',
            statusColor: '#FF9600',
          }}
        />
      </Sample>
    </>
  );
}
