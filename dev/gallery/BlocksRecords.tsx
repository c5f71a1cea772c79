/*
 * Shows the pieces of a record's detail page: status, facts, progress and the bar for deciding.
 * The same facts appear in several cards with different settings, to show how Facts treats them.
 * The review page joins these pieces with a ReviewBar, whose chosen value goes through service and
 * comes back as the answer.
 */
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { StatusBanner } from '#/features/sales/blocks/facts/StatusBanner';
import { StatusRow } from '#/features/sales/blocks/facts/StatusRow';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { ReviewBar } from '#/features/sales/blocks/ReviewBar';
import { SalesPage } from '#/shell/sales/SalesPage';
import { View } from '#/ui/common/primitives';
import { Timeline } from '#/ui/sales/Timeline';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * Pairs of label and value, kept as readonly tuples by as const. The third has no value: the
 * review page passes hidesEmpty for such rows, the first sample does not, and the card with
 * labelWidth takes only the first two pairs and never meets it.
 */
const facts = [
  ['申请人', '赵敏'],
  ['申请时间', '2026-12-23 09:30'],
  ['备注', undefined],
  ['申请原因', '门口贴了转让告示，电话也打不通，问了旁边的商户说下个月换老板'],
] as const;

/**
 * Latest step first, so activeIndex 0 points at the approval and not at the submission. The texts
 * in right vary in number, two in the first step and three in the second.
 */
const steps = [
  { right: ['审核通过', '2026-12-23 14:05'] },
  { right: ['提交申请', '2026-12-23 09:30', '赵敏'] },
];

/**
 * value is what send receives, while name and question are only texts. The approving decision is
 * marked as the main one, although it stands second.
 */
const decisions = [
  { name: '驳回', value: 2, question: '确认驳回该申请？' },
  { name: '通过', value: 1, isMain: true, question: '确认通过该申请？' },
];

/**
 * Both answers given to service are the decided value itself, so approving resolves to 1 and
 * rejecting to 2 whichever of the two answers is used.
 */
const Review = ({ service }: SamplePageProps) => (
  <SalesPage title="商户状态详情">
    <View style={{ flex: 1, gap: 12, paddingVertical: 12 }}>
      <StatusRow text="待审核" color="#FF9600" />
      <DetailCard title="申请信息">
        <Facts hidesEmpty facts={facts} />
      </DetailCard>
    </View>
    <ReviewBar decisions={decisions} send={value => service(value, value)} />
  </SalesPage>
);

/** What a record tells, how far it has come, and what is decided about it. */
export default function BlocksRecords() {
  // Optional props are left out in turn: one DetailCard has no title, and the second StatusBanner
  // has only a title. The last RecordRow passes the number 0 as its amount, not a string as the
  // others do, so a plain truthiness test on amount would drop it.
  return (
    <>
      <Sample name="StatusRow, DetailCard, Facts, LabelledRow">
        <View style={{ marginHorizontal: -12, padding: 12, gap: 12, backgroundColor: '#F5F5F5' }}>
          <StatusRow text="已驳回：门头照片不清晰，请重新拍摄后再次提交审核" color="#FD615B" />
          <DetailCard title="申请信息">
            <Facts facts={facts} />
            <LabelledRow
              isWrong
              label="距离"
              value="1.2km"
              link={{ text: '查看地图', onPress: console.log }}
            />
          </DetailCard>
          <DetailCard>
            <Facts facts={facts.slice(0, 2)} labelWidth={120} />
          </DetailCard>
        </View>
      </Sample>
      <Sample name="StatusBanner">
        <View style={{ marginHorizontal: -12, gap: 12 }}>
          <StatusBanner
            title="待审核"
            note="主管会在两个工作日内处理，请留意消息"
            badge="商户申请"
            onPress={() => console.log('steps')}
          />
          <StatusBanner title="已收款" />
        </View>
      </Sample>
      <Sample name="Timeline">
        <Timeline rows={steps} activeIndex={0} />
      </Sample>
      <Sample name="RecordRow">
        <View style={{ marginHorizontal: -12 }}>
          <RecordRow
            name="新开商户奖励"
            note="2026-12-01 至 2026-12-31"
            amount="+300.00"
            amountColor="#FF5615"
          />
          <RecordRow
            name="老张川菜馆（朝阳大悦城购物中心地下一层店）"
            amount="1,286.50"
            under="含运费 12 元"
          />
          <RecordRow
            name="拜访奖励"
            amount={0}
            link={{ text: '查看详情', onPress: console.log }}
            showLine={false}
          />
        </View>
      </Sample>
      <PageSample loads name="ReviewBar" page={Review} />
    </>
  );
}
