/*
 * Tries out the blocks for choosing options, both inside a form and as pages of their own. The
 * cards and the figure lists are controlled: small wrapper components keep the selection in state
 * and pass it back down, so several copies can stand side by side without affecting each other.
 * The two pages hand over their answer on submit instead, which is shown as a toast before the
 * page closes.
 */
import { useState } from 'react';
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { ChoicePage } from '#/features/sales/blocks/choice/ChoicePage';
import { FigureChoice, type FigureGroup } from '#/features/sales/blocks/figureChoice/FigureChoice';
import { FieldTitle } from '#/features/sales/blocks/formRows/FieldTitle';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { View } from '#/ui/common/primitives';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * Values count from 1 in list order, so the last reason, 其他, gets 6.
 */
const reasons = ['价格偏高', '品类不全', '送货时间不合适', '老板不在店里', '暂停营业', '其他'].map(
  (label, index) => ({ label, value: index + 1 }),
);
/**
 * Equals the value of 其他 because values count from 1 and that reason stands last. A reason
 * inserted before it keeps this right; one appended after it would take over the role.
 */
const OTHER = reasons.length;
/**
 * Takes the reasons with values 1 to 4 and adds one marked radio. Its value of -1 cannot collide
 * with theirs.
 */
const goods = [...reasons.slice(0, 4), { label: '没有意见', value: -1, radio: true }];

/**
 * Gives each card a selection of its own. The selection is an array even where one option may be
 * chosen, and the fixed props come after the spread, so a caller can vary just the three picked
 * ones.
 */
function Card(props: Pick<React.ComponentProps<typeof ChoiceCard<number>>, 'multiple' | 'max' | 'must'>) {
  const [chosen, setChosen] = useState<number[]>([]);
  return <ChoiceCard {...props} heading="未下单原因" options={goods} chosen={chosen} onChange={setChosen} />;
}

/**
 * Both name fields get the same text: figures('下单额') gives one record with 下单额 in each.
 */
const figures = (...names: string[]) =>
  names.map(name => ({ quota_itme_en_name: name, quota_itme_ch_name: name }));

function Figures() {
  // Both groups live in one state value, so a figure that moves from one group to the other is
  // taken out and put in by a single update.
  const [groups, setGroups] = useState<readonly FigureGroup[]>([
    {
      name: '已选数据',
      desc: '按住拖动调整顺序',
      figures: figures('下单额', '下单商户', '有效拜访', '客单价'),
    },
    { name: '可添加数据', figures: figures('新开商户', '售后率') },
  ]);
  return (
    <View style={{ marginHorizontal: -12 }}>
      <FigureChoice groups={groups} onChange={setGroups} />
    </View>
  );
}

/**
 * A toast shows text, so arrays and objects are turned into JSON first.
 */
const tell = (answer: unknown) => nativeBridge.showToast(JSON.stringify(answer));

const Single = ({ close, service }: SamplePageProps) => (
  <ChoicePage
    title="选择原因"
    options={reasons}
    preset={[2]}
    onSubmit={async ([reason]) => {
      // The answer arrives as an array even for a single choice, hence the destructuring. The page
      // closes after service has resolved; if it rejects, neither the toast nor close runs and the
      // rejection passes on to ChoicePage.
      tell(await service(reason.label, ''));
      close();
    }}
  />
);

const Several = ({ close }: SamplePageProps) => (
  <ChoicePage
    title="未下单原因"
    heading="请选择未下单原因，最多三个"
    options={reasons}
    multiple
    max={3}
    other={{ value: OTHER }}
    submitText="保存"
    onSubmit={(chosen, text) => {
      // Labels come first and the free text last: choosing 价格偏高 and 其他 with the words 搬家 shows
      // ["价格偏高","其他","搬家"].
      tell([...chosen.map(({ label }) => label), text]);
      close();
    }}
  />
);

/** Options to choose from, in a form and on a page of their own. */
export default function BlocksChoice() {
  return (
    <>
      <Sample name="FieldTitle">
        <FieldTitle text="拜访目的" />
        <FieldTitle must text="拜访目的" />
      </Sample>
      <Sample name="ChoiceCard: one, several, at most two">
        <View style={{ marginHorizontal: -12, paddingVertical: 12, gap: 12, backgroundColor: '#F5F5F5' }}>
          <Card must />
          <Card multiple />
          <Card multiple max={2} />
        </View>
      </Sample>
      <Sample name="FigureChoice">
        <Figures />
      </Sample>
      <PageSample loads name="ChoicePage, one" page={Single} />
      <PageSample name="ChoicePage, several, one of them in words" page={Several} />
    </>
  );
}
