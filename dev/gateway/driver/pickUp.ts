import dayjs from 'dayjs';
import { operations } from '#/features/driver/pickUp/operations';
import { linkTo } from '#dev/samples/links';
import { createPickUps, type PickUp, type PickUpLine } from '#dev/samples/pickUps';
import { quantityWithin } from '#dev/samples/supplies';
import { taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, pageOf, Refusal, type RequestBody } from '../sample';

const TASK_BILLS = 34;

const noAction = { actionType: '', actionContent: '' };
const callContent = ({ merchant, pickUpNo }: PickUp) => ({
  phone: merchant.phone,
  requestId: pickUpNo,
  type: 1,
});

function quantityForm({ goods, planned, taken }: PickUpLine, state: PickUp['state'], editable: string) {
  const shown = { editable: '0', keyboardType: '0' };
  if (state !== 'waiting') return [{ ...shown, key: 'returnNum', name: '返仓', value: taken + goods.unit }];
  const typed = { editable, keyboardType: goods.byWeight ? '1' : '2', minNum: 0, maxNum: planned };
  return [
    { ...shown, key: 'planNum', name: '应取', value: planned + goods.unit },
    { ...typed, key: 'returnNum', name: '实取', value: String(planned) },
  ];
}

/** Only the list's cards are sent back, so only there the driver may type. */
const linesOf = ({ lines, state }: PickUp, editable: '0' | '1') =>
  lines.map(line => ({
    id: line.id,
    detailType: 1,
    omcItmeId: line.id,
    packingId: line.goods.byWeight ? 0 : line.id,
    oiImageUrl: line.goods.picture,
    oiName: line.goods.name,
    haveWrappage: line.goods.byWeight ? '0' : '1',
    explain: [{ name: `规格：${line.goods.spec}` }],
    labels: [{ name: line.reason, colorType: line.reason === '质量问题' ? '2' : '0', index: 0 }],
    form: quantityForm(line, state, editable),
    ...noAction,
  }));

const notices = [
  { name: '请当面核对商品和数量', action_type: '', action_content: '' },
  { name: '周转箱请一并带回', action_type: 'toast', action_content: '周转箱随商品一起交回仓库' },
];

function cardOf(pickUp: PickUp) {
  const { pickUpNo, taskbillNo, merchant, state, lines } = pickUp;
  const details = linkTo(`ViewPickUpDetails?pickUpNo=${pickUpNo}`);
  const own = { buttonType: 'primary', action_type: '', action_content: '' };
  const call = { buttonType: 'ghost-primary', action_type: 'call', action_content: callContent(pickUp) };
  const toMerchant = {
    headers: {
      destName: merchant.name,
      destNameColor: '1',
      destStatus: '待取件',
      destStatusColor: '1',
      destDesc: merchant.address,
      ...details,
    },
    warnInfo: notices.slice(0, lines.length - 1),
    buttonData: {
      data: [
        { ...call, name: '联系商户' },
        { ...own, name: '确认取件' },
      ],
    },
  };
  const toWarehouse = {
    headers: {
      destName: '朝阳分拨中心',
      destStatus: '待交货',
      destDesc: '北京市朝阳区王四营乡19号',
      ...details,
    },
    warnInfo: [],
    buttonData: { data: [{ ...own, name: '交货' }] },
  };
  return {
    pickUpNo,
    taskbillNo,
    warehouseId: 1001,
    location: 'A-03',
    ...(state === 'waiting' ? toMerchant : toWarehouse),
    oiList: linesOf(pickUp, '1'),
  };
}

function taskCardOf({ date, pickUps }: ReturnType<typeof createPickUps>, daysAgo: number) {
  const countOf = (state: PickUp['state']) => pickUps.filter(pickUp => pickUp.state === state).length;
  const onTruck = countOf('onTruck');
  const quotas = [
    { name: '待取件', current: countOf('waiting'), unit: '单' },
    { name: '待返仓', current: onTruck, unit: '单', current_color: onTruck ? '#F56C6C' : '' },
    { name: '已交货', current: countOf('handedIn'), unit: '单' },
  ];
  const list = [
    { name: '返仓交货', buttonType: 'ghost-primary', ...linkTo('ViewPickUpList?tab=return') },
    { name: '去取件', buttonType: 'primary', ...linkTo('ViewPickUpList') },
  ];
  const details = linkTo(`ViewPickUpDetails?taskbillNo=RW${date}`);
  return {
    header: {
      taskName: `${dayjs(date).format('M月D日')} 朝阳区取件返仓`,
      labels: [{ name: daysAgo ? '历史' : '今日', colorType: daysAgo ? '0' : '3', index: 0 }],
    },
    quotas: { data: quotas.map(quota => ({ quota })) },
    op_info: { data: daysAgo ? [{ name: '查看明细', buttonType: 'ghost-primary', ...details }] : list },
  };
}

/** How much of the line the driver says he took. */
function quantityOf({ id, goods, planned }: PickUpLine, details: RequestBody[]) {
  const { returnNum = planned } = details.find(({ omcItmeId }) => omcItmeId === id) ?? {};
  return quantityWithin(returnNum, planned, `${goods.name}的实取数量`);
}

export const sampleParams = { ViewPickUpDetails: { taskbillNo: `RW${dayjs().format('YYYYMMDD')}` } };

/** A pick-up leaves the merchants' list for the warehouse's when it is confirmed, and that when it is handed in. */
export default () => {
  const days = Array.from({ length: TASK_BILLS }, (_, daysAgo) => createPickUps(daysAgo)).filter(
    ({ date }) => taskBillsOf(date).length,
  );
  const all = days.flatMap(({ pickUps }) => pickUps);

  function take(pickUpNo: unknown, details: RequestBody[] = []) {
    const pickUp = all.find(candidate => candidate.pickUpNo === pickUpNo);
    if (!pickUp) throw new Refusal('取件单不存在');
    if (pickUp.state !== 'waiting') throw new Refusal('该取件单已取件，请刷新列表');
    const lines = pickUp.lines.map(line => ({ ...line, taken: quantityOf(line, details) }));
    pickUp.lines = lines.filter(({ taken }) => taken > 0);
    pickUp.state = pickUp.lines.length ? 'onTruck' : 'handedIn';
  }

  return answersTo(operations, {
    getPickUpTaskList: body => ({
      taskList: pageOf(days.map(taskCardOf), body),
    }),

    getPickUpList: ({ sourceType, deliveryTime }) => {
      const chosen = dayjs.unix(deliveryTime).format('YYYYMMDD');
      const { pickUps = [] } = days.find(({ date }) => date === chosen) ?? {};
      const state = sourceType === 2 ? 'onTruck' : 'waiting';
      return { pickUpList: pickUps.filter(pickUp => pickUp.state === state).map(cardOf) };
    },

    getPickUpDetails: ({ pickUpNo, taskbillNo }) => {
      const meant = all.filter(pickUp => pickUp.pickUpNo === pickUpNo || pickUp.taskbillNo === taskbillNo);
      if (!meant.length) throw new Refusal('取件单不存在');
      const explain = meant.flatMap(pickUp => [
        { name: '取件单号', value: pickUp.pickUpNo, ...noAction },
        { name: '商户', value: pickUp.merchant.name, ...noAction },
        { name: '联系电话', value: '点击拨打', actionType: 'call', actionContent: callContent(pickUp) },
      ]);
      return { details: { explain, oiList: meant.flatMap(pickUp => linesOf(pickUp, '0')) } };
    },

    confirmPickUp: ({ pickUps }) => {
      for (const { pickUpNo, pickUpDetails } of pickUps) take(pickUpNo, pickUpDetails);
    },

    driverDelivery: ({ returnOrderItems, lat, lng }) => {
      if (!lat || !lng) throw new Refusal('未获取到当前位置，请打开定位后重试');
      const ids = String(returnOrderItems).split(',').map(Number);
      const handedIn = all.filter(({ state, lines }) => state === 'onTruck' && ids.includes(lines[0].id));
      if (!handedIn.length) throw new Refusal('商品已交货，请刷新列表');
      for (const pickUp of handedIn) pickUp.state = 'handedIn';
    },

    driverScan: ({ roIdStr }) => {
      take(roIdStr);
      return { success: 1 };
    },
  });
};
