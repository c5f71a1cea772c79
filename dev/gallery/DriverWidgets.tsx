/*
 * Shows the driver widgets with hand-written records shaped like the data they display, without
 * loading anything. The records at the top are shared: supplier feeds its own card and also lends
 * quotas to TaskCard and buttons to BottomButtons, while basketGoods and inspected are derived
 * from goods and scanned. Callbacks mostly end in report, so an interaction can be followed in the
 * console. Quantity is the exception, as it keeps the stepper's value in state and prints it
 * beside the control.
 */
import { useState } from 'react';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { CheckGoodsCard } from '#/shell/driver/widgets/CheckGoodsCard';
import { DStepper } from '#/shell/driver/widgets/DStepper';
import { EmptyComponents } from '#/shell/driver/widgets/EmptyComponents';
import { FoldingText } from '#/shell/driver/widgets/FoldingText';
import { failAlert } from '#/shell/driver/widgets/failAlert';
import { NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import { type ScanAnswer, ScanResultCard } from '#/shell/driver/widgets/ScanResultCard';
import { SupplierCard, type SupplierCardRecord } from '#/shell/driver/widgets/SupplierCard';
import { TaskCard } from '#/shell/driver/widgets/TaskCard';
import { Button } from '#/ui/common/Button';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { Text, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * Takes any number of arguments of unknown type, so one function fits callbacks with different
 * signatures and logs everything a widget passes.
 */
const report = (...reported: unknown[]) => console.log(...reported);

/**
 * colorType is a number in three entries and the string '2' in one, so both forms go through the
 * label rendering. SupplierCard and TaskCard get the whole array, goods the first two entries.
 */
const labels = [
  { name: '生鲜', colorType: 0, index: 0 },
  { name: '加急', colorType: 1, index: 1 },
  { name: '易碎', colorType: '2', index: 2 },
  { name: '绿色通道', colorType: 3, index: 3 },
];
/**
 * One notice carries an action and its content, the other just a name, which covers both shapes in
 * a single list.
 */
const notices = [
  { name: '今日 18 点后一号仓暂停收货', actionType: 'toast', actionContent: '请提前到仓' },
  { name: '请核对筐数' },
];

/**
 * Other samples reuse parts of this record: TaskCard takes the first two quotas and BottomButtons
 * takes opInfo, so an edit here shows up in three places. The quotas differ on purpose in which
 * optional fields they carry: a unit, a total with a colour, a bare number, and an action. The
 * long name and address put the card's text layout under pressure.
 */
const supplier: SupplierCardRecord = {
  header: {
    name: '高新区天府大道北段新鲜蔬菜批发供应站（二号门）',
    status: { statusType: 0, statusName: '待收货' },
    description: '预计 09:30 到达',
    address: { name: '高新区天府大道北段 1700 号环球中心东侧地下一层 B1-023' },
    labels,
  },
  quotas: {
    data: [
      { name: '应收筐', current: 12, unit: '筐' },
      { name: '实收', current: 8, total: 12, currentColor: '#0DAF52' },
      { name: '报缺', current: 1 },
      { name: '详情', current: 3, actionType: 'page' },
    ],
  },
  opInfo: {
    data: [
      { name: '报缺', buttonType: 'ghost-primary' },
      { name: '已收完', buttonType: 'disabled', buttonDisable: true },
      { name: '收货', buttonType: 'primary' },
    ],
  },
  warnInfo: notices,
};

/**
 * The figures agree with each other and should be changed together: the third titles add up to 3 +
 * 2 + 12 + 1 = 18 bags, which is countText and maxNum, and number 16 leaves the 2 missing bags of
 * subCountText.
 */
const goods = {
  header: {
    img: '/gateway/images/goods/carrot.png',
    name: '胡萝卜（当季）约 5 斤装',
    subTitles: ['5斤/袋', '二号门', 'A-03'],
    thirdTitles: ['香满园餐馆 3 袋', '老街面馆 2 袋', '天府食堂 12 袋', '小南国 1 袋'],
    labels: labels.slice(0, 2),
    countText: '共18袋',
    subCountText: '缺2袋',
    subText: '抽检不合格',
  },
  stepper: { title: '实收', minNum: 0, maxNum: 18, number: 16 },
  buttons: [
    { name: '报缺', buttonType: 'ghost-primary' },
    { name: '确认', buttonType: 'primary' },
  ],
};
/**
 * Destructuring takes stepper out, so the basket card gets no such key at all. The new header
 * replaces the old one whole instead of merging with it: the image, labels and third titles are
 * gone, while the buttons are still those of goods.
 */
const { stepper: _, ...basketGoods } = {
  ...goods,
  header: { name: '小白菜', subTitles: ['3斤/捆', '筐 0012'], countText: '共6捆' },
};

const scanned: ScanAnswer = {
  success: 1,
  result: { resultString: '收货成功', resultColor: '#0DAF52' },
  subTitle: '已收',
  count: 12,
  titleArray: ['新鲜蔬菜供应站', '筐号 0281 0034 1177'],
  messageArray: ['胡萝卜', '共18袋', '二号门'],
  actionType: 'page',
  actionContent: 'kzapp://driver/ViewPickUpList',
};
/**
 * The spread is shallow and later keys win, so count, subTitle and both text arrays are the same
 * values as in scanned. actionContent is carried over too, since only actionType is overridden.
 */
const inspected: ScanAnswer = {
  ...scanned,
  result: { resultString: '需要抽检', resultColor: '#F56C6C' },
  titleColor: '#F56C6C',
  messageColor: '',
  actionType: '',
  buttons: [{ name: '抽重量', buttonType: 'ghost-primary' }, { name: '抽数量' }],
};

function Quantity() {
  // Has to start at the same value as `number` in the stepper's data. The label reads this state,
  // which changes only when stepperCallBack fires, so a different start would show a wrong
  // quantity until the first change.
  const [quantity, setQuantity] = useState(3);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', backgroundColor: '$container_bg_color' }}>
      <DStepper data={{ minNum: 1, maxNum: 5, number: 3 }} stepperCallBack={setQuantity} />
      <Text style={{ color: '$text_color' }}>{`${quantity} 件`}</Text>
    </View>
  );
}

export default function DriverWidgets() {
  // The optional chaining on supplier.quotas is needed because the SupplierCardRecord annotation
  // hides which fields are really filled in. failAlert is a plain function called from a press
  // handler, not an element, and 'confirmed' is logged only if it runs the callback passed as its
  // second argument.
  return (
    <View style={{ backgroundColor: '$page_bg_color' }}>
      <NavigationBar
        type="primary"
        title="核货中心"
        right={
          <NavigationIconView
            data={[{ type: 'scan' }, { type: 'qrcode' }, { type: 'other', name: '记录' }]}
            onPress={report}
          />
        }
      />
      <Sample name="SupplierCard: everything, only a name">
        <SupplierCard data={supplier} onButtonPress={report} />
        <SupplierCard data={{ header: { name: '二号仓' } }} onButtonPress={report} />
      </Sample>
      <Sample name="TaskCard">
        <TaskCard
          data={{
            header: {
              taskName: '早班 3 号线',
              labels,
              opInfo: [{ type: 'print' }, { type: 'transfer' }, { type: 'qrcode' }],
            },
            quotas: { data: supplier.quotas?.data?.slice(0, 2) },
            opInfo: { data: [{ name: '开始配送' }] },
          }}
          onButtonPress={report}
        />
      </Sample>
      <Sample name="CheckGoodsCard: of a list, of a basket">
        <CheckGoodsCard goodsData={goods} stepperCallBack={report} buttonClick={report} />
        <CheckGoodsCard inBasket goodsData={basketGoods} buttonClick={report} />
      </Sample>
      <Sample name="ScanResultCard: with an action, with buttons">
        <ScanResultCard cardData={scanned} doAction={report} />
        <ScanResultCard cardData={inspected} buttonClick={report} />
      </Sample>
      <Sample name="FoldingText">
        <FoldingText>放在二号门冷库</FoldingText>
        <FoldingText style={{ lineHeight: 22 }}>
          放在二号门冷库左手第三排货架的最下面一层，先打电话给值班的师傅，他会带你进去，签字后把回单拍照上传
        </FoldingText>
      </Sample>
      <Sample name="DStepper">
        <Quantity />
      </Sample>
      <Sample name="failAlert">
        <Button
          onPress={() =>
            failAlert(
              {
                alertMessage: '还有 3 件商品没有核对，确认全部完成？',
                alertButtons: [{ name: '去核对' }, { name: '全部完成', actionType: 'allCheck' }],
              },
              () => report('confirmed'),
            )
          }
        >
          核货完成
        </Button>
      </Sample>
      <Sample name="EmptyComponents">
        <EmptyComponents />
      </Sample>
      <Sample name="BottomButtons">
        <BottomButtons buttons={supplier.opInfo} onPress={report} />
      </Sample>
    </View>
  );
}
