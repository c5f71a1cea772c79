/*
 * Plays a driver's day against the sample answers and checks that numbers shown in one place agree
 * with the lists behind them. Each test starts with newDay, whose ask carries out requests as the
 * first sample driver, so work done by one request shows in the answers to later ones. The tests
 * cover the numbers on the home tiles, a short goods count, the wallet with the cash owed, and the
 * chain of buttons that leads through all rounds.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { operations as cashHandIn } from '#/features/driver/cashHandIn/operations';
import { operations as delivery } from '#/features/driver/delivery/operations';
import { warehouseCheckOperations } from '#/features/driver/goodsCheck/warehouse/operations';
import { operations as grabOrder } from '#/features/driver/grabOrder/operations';
import { operations as lateReason } from '#/features/driver/lateReason/operations';
import { managerOperations } from '#/features/driver/leader/operations';
import { sortingOperations } from '#/features/driver/leader/sorting/operations';
import { operations as pickUp } from '#/features/driver/pickUp/operations';
import { operations as additionalTasks } from '#/features/driver/pickUpCode/operations';
import { operations as punishment } from '#/features/driver/punishment/operations';
import { operations as userCenter } from '#/features/driver/userCenter/operations';
import { operations as wallet } from '#/features/driver/wallet/operations';
import { parseAppLink } from '#/platform/links';
import type { FunctionModule } from '#/shell/driver/widgets/ModuleGrid';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { drivers } from '#dev/samples/people';
import { taskBillsOf } from '#dev/samples/taskBills';
import { driverSamples } from '../driverService';
import type { Refusal } from '../sample';
import type { Tables } from '../sampleAnswers';
import { askAs } from '../tiles';

const tables: Tables = import.meta.glob('../../../src/{features,shell}/driver/**/operations.ts', {
  eager: true,
});

/**
 * Midnight in unix seconds; start and end are equal, so the query covers one day.
 */
const deliveryTime = dayjs().startOf('day').unix();
const day = { startTime: deliveryTime, endTime: deliveryTime, deliveryTime };
/**
 * The large page keeps lists whole, since a count taken from a cut list would not match its tile.
 */
const all = { pageNum: 1, pageSize: 1000, filter: '{}', fromIds: '' };
const here = { lng: 116.47, lat: 39.99 };

/**
 * Form bodies keyed by the sampleTask parameter of the link that asks for them; doTask picks from
 * here.
 */
const forms: Record<string, object> = {
  lateReason: { reasonResult: [{}] },
  photos: [{ photoArray: ['photo'] }],
  pickUpCode: { deliveryCode: '8888' },
};

/** A driver whose day begins, and what he sees. */
function newDay() {
  // One ask serves the whole test. A second one from another newDay is not meant to see the work
  // done through this one.
  const ask = askAs(tables, driverSamples, drivers[0], {});

  /** How much waits on each page that a tile with a number opens. */
  const waiting: Record<string, () => Promise<number | undefined>> = {
    // A round counts as waiting until its first label reads 已完成, so one without labels counts too.
    ViewDeliverTask: async () =>
      (await ask(delivery, 'getDriverTaskbillList', day)).taskList?.filter(
        ({ header }) => header?.labels?.[0].name !== '已完成',
      ).length,
    // Counts containers, not goods: one with five unchecked pieces adds 1, and one whose 未核 is
    // zero adds nothing.
    ViewMainCheckContainerList: async () =>
      (await ask(warehouseCheckOperations, 'mainCheckGetStatisticsInfo', {})).infoList?.filter(({ quotas }) =>
        quotas?.data?.some(({ name, current }) => name === '未核' && current),
      ).length,
    // Adds up quantities rather than tasks: two tasks with 2 and 1 pieces under names starting
    // with 待 give 3. Number is needed because current may come as text, which + would join.
    ViewPickUpTaskList: async () => {
      const { taskList = [] } = await ask(pickUp, 'getPickUpTaskList', all);
      return taskList
        .flatMap(({ quotas }) => quotas?.data ?? [])
        .filter(({ quota }) => quota.name?.startsWith('待'))
        .reduce((sum, { quota }) => sum + Number(quota.current), 0);
    },
    ViewGrabOrderList: async () => (await ask(grabOrder, 'getOrderTaskList', {})).taskList?.length,
    // A shortage waits as long as its card still offers the approval button.
    ViewSortManager: async () =>
      (await ask(sortingOperations, 'getLackList', all)).lackList?.filter(({ opInfo }) =>
        opInfo?.data?.some(({ name }) => name === '审核通过'),
      ).length,
  };

  /** The numbers on the tiles of both home tabs, each held against what its page lists. */
  async function corners() {
    // The main tab answers with groups that hold their tiles in childModule, the manager tab with
    // a flat list, hence the cast and the flatMap below. The remaining answers are the numbers for
    // each tab.
    const [groups, tools, ...counts] = await Promise.all([
      ask(managerOperations, 'getChildrenModule', { mainModuleCode: 'main' }) as Promise<unknown>,
      ask(managerOperations, 'getChildrenModule', { mainModuleCode: 'manager' }),
      ask(managerOperations, 'getModuleCornerNum', { mainModuleCode: 'main' }),
      ask(managerOperations, 'getModuleCornerNum', { moduleCodes: ['BZGL', 'FJGL'] }),
    ]);
    const tiles = [
      ...(groups as { childModule: FunctionModule[] }[]).flatMap(it => it.childModule),
      ...tools,
    ];
    const shown: Record<string, unknown> = {};
    // Numbers and tiles meet by moduleCode, and the tile's link names the page whose list is
    // counted. A number whose page has no counter in waiting is compared with undefined and so
    // fails.
    for (const { moduleCode, moduleCornerNum } of counts.flat()) {
      const { moduleUrl = '', moduleName = '' } = tiles.find(tile => tile.moduleCode === moduleCode) ?? {};
      const listed = await waiting[parseAppLink(moduleUrl).routeName]?.();
      // The name is in both pairs only so that a failure tells which tile is wrong.
      expect([moduleName, moduleCornerNum]).toEqual([moduleName, listed]);
      shown[moduleName] = moduleCornerNum;
    }
    return shown;
  }
  return { ask, corners };
}

test('the numbers on the home tabs count what waits behind them, and go down with the work', async () => {
  const { ask, corners } = newDay();
  const before = await corners();
  // Every tile has to start above zero, or the work below could not make its number fall.
  expect(Object.values(before)).not.toContain(0);

  // One piece of work for each of four tiles. The return needs the id of a real item, so the
  // pick-up list is read first.
  await ask(warehouseCheckOperations, 'mainCheckconfirmCompleted', { isConfirmed: 1 });
  await ask(grabOrder, 'grabOrder', { orderId: 1 });
  await ask(sortingOperations, 'monitorApproval', { lackId: 1 });
  const { pickUpList = [] } = await ask(pickUp, 'getPickUpList', { sourceType: 2, deliveryTime });
  const returnOrderItems = pickUpList[0].oiList?.[0].id;
  await ask(pickUp, 'driverDelivery', { returnOrderItems, ...here });

  const after = await corners();
  // Exactly one less, so 3 must become 2; work that clears too much fails as well.
  for (const name of ['核货中心', '抢单中心', '分拣缺货', '取件返仓']) {
    expect([name, after[name]]).toEqual([name, Number(before[name]) - 1]);
  }
});

test('what a driver confirms too little of is missing', async () => {
  const { ask } = newDay();
  // One piece is confirmed and three are reported short, so the item calls for four. The list must
  // hold this item alone.
  await ask(warehouseCheckOperations, 'mainCheckConfirmCheck', { itemId: 1, checkCount: 1 });
  const { goodsList = [] } = await ask(warehouseCheckOperations, 'mainCheckQueryDriverDiffGoods', all);
  expect(goodsList.map(({ header }) => header?.subCountText)).toEqual(['(报缺3桶)']);
});

/**
 * Commas go first because parseFloat stops at them: '1,234.50' gives 1234.5, but would give 1 with
 * the comma left in. A unit after the number is ignored.
 */
const amountOf = (text: unknown) => Number.parseFloat(String(text).replaceAll(',', ''));
/**
 * Rounding to cents removes binary remainders, so 0.1 and 0.2 add up to 0.3 and toBe can compare
 * exactly. No texts give 0.
 */
const sumOf = (texts: unknown[] = []) =>
  Number(texts.reduce((sum: number, text) => sum + amountOf(text), 0).toFixed(2));

test('what the driver is told of his money adds up what the pages behind it list', async () => {
  const { ask } = newDay();
  /** The amounts on the pages that the wallet opens. */
  const listed: Record<string, (params: object) => Promise<unknown[] | undefined>> = {
    ViewTaskIncomeDetail: async params =>
      (await ask(wallet, 'getTaskIncomeDetail', params)).taskList?.map(({ taskAmount }) => taskAmount),
    ViewServiceManagementList: async params =>
      (await ask(wallet, 'getServiceManagementList', params)).taskList?.map(
        ({ header }) => header?.titleValue,
      ),
    ViewPunishmentRewards: async params =>
      (await ask(punishment, 'getPunishmentRewardsList', params)).taskList?.map(({ value }) => value),
  };

  // Follows each wallet row through its own link, so the period and type in the link are tested
  // along with the amounts. The same total must then come from the rows, from the user centre, and
  // from withdrawable plus pending money. Returns that total.
  async function income() {
    const { myAsset, categoryQuotas } = await ask(wallet, 'getMyWallet');
    const rows = categoryQuotas?.data ?? [];
    for (const { title, value, action_content = '' } of rows) {
      const { routeName, params } = parseAppLink(action_content);
      expect([title, sumOf(await listed[routeName](params))]).toEqual([title, amountOf(value)]);
    }
    const total = amountOf((await ask(userCenter, 'getInfoOfDriver')).income);
    // Only the first two entries are taken; the third is the deposit, which is not income.
    const [available, waiting] = myAsset?.data ?? [];
    expect(sumOf(rows.map(({ value }) => value))).toBe(total);
    expect(sumOf([available.current, waiting.current])).toBe(total);
    return total;
  }
  /** The cash that he owes for today's rounds. */
  async function owed() {
    // This list takes the day as a text date, unlike the unix seconds in day.
    const today = { ...all, deliveryTime: dayjs().format('YYYY-MM-DD') };
    const { taskList = [] } = await ask(cashHandIn, 'getDriverReceiveList', today);
    const cards = taskList.map(async ({ quotas, opInfo }) => {
      const link = opInfo?.data?.find(({ actionType }) => actionType === 'page')?.actionContent ?? '';
      const { tableList = [] } = await ask(cashHandIn, 'getDriverReceiveDetail', parseAppLink(link).params);
      // The first row holds the headings, and the last cell of each other row the amount. The
      // result is the number of paying merchants on the card.
      const paid = tableList[0].table?.slice(1).map(({ row }) => row?.at(-1)?.value);
      expect(sumOf(paid)).toBe(amountOf(quotas?.data?.[0].current));
      return paid?.length;
    });
    // Promise.all keeps the order of the cards, so the expected arrays read round by round.
    return Promise.all(cards);
  }

  const before = await income();
  expect(await owed()).toEqual([3]);

  // A merchant of the next round gets his goods, and pays.
  const [, { taskbillNo, merchants }] = taskBillsOf(dayjs().format('YYYY-MM-DD'));
  // The second round is driven by hand: late reason, sign-in, goods check, departure, then the
  // first merchant.
  await ask(lateReason, 'submitLateReason', {
    ...here,
    taskbillNo,
    sampleTask: 'lateReason',
    executePointParam: JSON.stringify({ userLocationInfo: here }),
    commitFormBody: JSON.stringify({ reasonResult: ['路上堵车'] }),
  });
  await ask(delivery, 'startDeliver', { ...here, taskbillNo, executePoint: 'signIn' });
  await ask(warehouseCheckOperations, 'mainCheckconfirmCompleted', { isConfirmed: 1 });
  // Awaited one after the other, since the stop at a merchant builds on the departure before it.
  for (const executePoint of ['startDeliver', merchants[0].name]) {
    await ask(delivery, 'startDeliver', { ...here, taskbillNo, executePoint });
  }
  expect(await income()).toBeGreaterThan(before);
  // The first round still has its three payers, and the new card has the one merchant just served.
  expect(await owed()).toEqual([3, 1]);
});

test('the first button leads on, press after press, until all rounds of the day are driven', async () => {
  const { ask, corners } = newDay();

  // Turns a button into the request its page would send. The goods check is known by its name and
  // driving by its type; whatever is left is taken for a cash payment, whose bill number is looked
  // up in the cash list under the same button name.
  async function press({ name, actionType, actionContent }: ServerButton) {
    if (name === '去核货')
      return ask(warehouseCheckOperations, 'mainCheckconfirmCompleted', { isConfirmed: 1 });
    if (actionType === 'toDeliver') return ask(delivery, 'startDeliver', { ...actionContent, ...here });
    const bills = { ...all, deliveryTime: dayjs().format('YYYY-MM-DD') };
    const { taskList = [] } = await ask(cashHandIn, 'getDriverReceiveList', bills);
    const buttons = taskList.flatMap(({ opInfo }) => opInfo?.data ?? []);
    return ask(cashHandIn, 'payMoney', {
      taskbillNo: buttons.find(button => button.name === name)?.actionContent,
    });
  }

  /** Does what the service wants first. */
  async function doTask({ details }: Refusal) {
    // The refusal carries a button in its details, and the link in that button holds both the
    // parameters to send back and the sampleTask that selects the form.
    const { params = {} } = parseAppLink((details.data as ServerButton).actionContent);
    await ask(additionalTasks, 'submitPickUpNo', {
      ...params,
      ...here,
      executePointParam: JSON.stringify({ ...here, userLocationInfo: here }),
      commitFormBody: JSON.stringify(forms[String(params.sampleTask)]),
    });
  }

  const delivered = new Set<unknown>();
  // The limit ends the test with a failed expectation instead of an endless loop if a button never
  // goes away.
  for (let presses = 0; presses < 60; presses++) {
    const { taskList = [] } = await ask(delivery, 'getDriverTaskbillList', day);
    // The first primary button across all rounds is the next step; when there is none, the day is
    // done.
    const button = taskList
      .flatMap(({ opInfo }) => opInfo?.data ?? [])
      .find(it => it.buttonType === 'primary');
    // Recorded before the press, so the last pass, which finds no button, still adds the final
    // count.
    for (const { quotas } of taskList) delivered.add(quotas?.data?.[0].current);
    if (!button) break;
    try {
      await press(button);
    } catch (refusal) {
      // The refused press is not repeated here: the next pass reads the list afresh and presses
      // what it then offers. An error without details makes doTask throw, which fails the test.
      await doTask(refusal as Refusal);
    }
  }
  // The counter has to pass through each value, so a round that jumped from 1 to 3 would fail.
  expect([...delivered].sort()).toEqual([0, 1, 2, 3]);
  expect(await corners()).toMatchObject({ 配送任务: 0, 核货中心: 0 });
});
