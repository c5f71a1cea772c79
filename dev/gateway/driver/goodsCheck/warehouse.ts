/*
 * Simulates the warehouse check of the goods for the driver's current task bill. Items are created
 * on the first request for a bill and then changed in place, moving between open, checked and
 * short, so lists, counts and buttons follow from the same objects. Single checks, shortages and
 * their undoing go through `change`, while completing the round sets the states in bulk; both end
 * in `noteProgress`, which records in the shared `doneTasks` whether anything is still open. The
 * quality report at the end keeps no state and only answers requests marked for it.
 */
import { warehouseCheckOperations } from '#/features/driver/goodsCheck/warehouse/operations';
import type { CheckAnswer, GoodsRow } from '#/features/driver/goodsCheck/warehouse/records';
import { goods } from '#dev/samples/goods';
import { linkTo } from '#dev/samples/links';
import { quantityWithin } from '#dev/samples/supplies';
import { currentTaskBill, type TaskBill } from '#dev/samples/taskBills';
import { answersTo, notMine, Refusal, type RequestBody, type SampleRun } from '../../sample';

/**
 * The quality handlers answer `notMine` without this `sampleTask`, so the sample screen has to
 * carry it.
 */
export const sampleParams = {
  ViewMainCheckQuality: { sampleTask: 'quality', taskbillNo: 'PS1' },
};

const page = (name: string, route: string, buttonType = 'ghost-primary') => ({
  name,
  buttonType,
  ...linkTo(route),
});

/**
 * One kind of goods in a round. `id` is also the item's index in the round's array, and `short` is
 * the missing part of `quantity`, in the same unit.
 */
interface Item {
  id: number;
  quantity: number;
  state: 'open' | 'checked' | 'short';
  short: number;
  merchants: TaskBill['merchants'];
}

/**
 * Wraps around, so a round may have more items than there are sample goods: with 10 goods, item 12
 * shows goods 2.
 */
const goodsOf = ({ id }: Item) => goods[id % goods.length];

/** Goods that the warehouse hasn't sorted can't be checked. */
const isUnsorted = ({ id, state }: Item) => id % 12 === 2 && state === 'open';

/**
 * Offers only the steps that fit the state: a checked or short item can just be undone, an open
 * one can be reported short or checked. The buttons share one content, whose `maxNum` is the full
 * quantity; goods sold by weight allow one decimal.
 */
function buttonsOf(item: Item) {
  const { name, unit, byWeight } = goodsOf(item);
  const content = {
    itemId: item.id,
    minNum: 1,
    maxNum: item.quantity,
    decimalLength: byWeight ? 1 : 0,
    title: name,
    subTitle: `应收${item.quantity}${unit}`,
    thirdTitle: '请输入缺少的数量',
  };
  const button = (name: string, actionType: string, buttonType = 'ghost-primary') => ({
    name,
    buttonType,
    actionType,
    actionContent: content,
  });
  if (item.state === 'checked') return [button('撤销核货', 'unCheckGoods')];
  if (item.state === 'short') return [button('撤销报缺', 'unLack')];
  return [button('报缺', 'lack'), button('核货', 'checkGoods', 'primary')];
}

/**
 * Builds the card for the lists and for the answer after a change. It reads the state at the time
 * of the call, so it has to run after the item was updated.
 */
function rowOf(item: Item): GoodsRow {
  const { name, spec, unit, picture } = goodsOf(item);
  const { id, quantity, state, short, merchants } = item;
  // At most as many merchants as there are units, so that none gets less than one. The first takes
  // the rest: 5 units for 3 merchants are split 3, 1, 1.
  const shares = merchants.slice(0, quantity);
  return {
    header: {
      img: picture,
      name,
      subTitles: [`规格：${spec}`, `编码：${10_000 + id}`],
      thirdTitles: shares.map(merchant => merchant.name),
      labels: isUnsorted(item) ? [{ name: '未分拣', colorType: 1 }] : [],
      countText: `共${quantity}${unit}`,
      subCountText: state === 'short' ? `(报缺${short}${unit})` : '',
      companyList: shares.map((merchant, index) => ({
        companyName: merchant.name,
        sortedNum: index ? 1 : quantity - shares.length + 1,
        valuationUnit: unit,
      })),
    },
    buttons: buttonsOf(item),
    fromIds: String(id),
    uniqueKey: String(id),
  };
}

/** The page after the row that the request names. */
const rowsAfter = (items: Item[], { fromIds, pageSize }: RequestBody) =>
  items
    .filter(({ id }) => fromIds === '' || id > Number(fromIds))
    .slice(0, pageSize)
    .map(rowOf);

/** The driver checks the goods of the round that he goes on next. Checked ones leave the list, short ones stay in it. */
export default ({ doneTasks }: SampleRun) => {
  // Items by task bill number. Keeping them here lets states outlast a request and keeps the
  // rounds apart when the current bill changes.
  const known = new Map<string, Item[]>();

  // Returns the live items of the current bill, creating them once. Quantities lie between 1 and
  // 7: id 1 gives 1 + 3 = 4, id 3 gives 1 + 9 % 7 = 3. Without a bill `boxes` falls back to 0 and
  // the list is empty.
  function items() {
    const { taskbillNo = '', boxes = 0, merchants = [] } = currentTaskBill(doneTasks) ?? {};
    const goods =
      known.get(taskbillNo) ??
      Array.from(
        { length: boxes },
        (_, id): Item => ({ id, quantity: 1 + ((id * 3) % 7), state: 'open', short: 0, merchants }),
      );
    known.set(taskbillNo, goods);
    return goods;
  }
  // The states are typed `unknown` because a filter key from a request is passed in as well; one
  // that matches no state gives an empty list.
  const inState = (...states: unknown[]) => items().filter(({ state }) => states.includes(state));
  /** The round can begin once nothing is open. */
  function noteProgress() {
    const done = `checkGoods:${currentTaskBill(doneTasks)?.taskbillNo}`;
    // Works in both directions: undoing a check or a shortage opens an item again and takes the
    // mark back.
    if (inState('open').length) doneTasks.delete(done);
    else doneTasks.add(done);
  }
  // Short items are in neither of the two lower figures, so checked and unchecked add up to the
  // total only when nothing is short.
  const counts = () => ({
    totalPackage: items().length,
    checkCounts: inState('checked').length,
    unCheckCounts: inState('open').length,
  });

  // Indexing by id works because items are created in id order and are never removed or sorted.
  function find(itemId: number) {
    const item = items()[itemId];
    if (!item) throw new Refusal('商品不存在，请刷新列表');
    return item;
  }

  function change(item: Item, changes: Partial<Item>): CheckAnswer {
    // Must be read before `Object.assign` overwrites the old state. An item counts as leaving when
    // it becomes checked or stops being checked, since both take it out of the list it was shown
    // in; moving between open and short doesn't.
    const isLeaving = changes.state === 'checked' || item.state === 'checked';
    Object.assign(item, changes);
    noteProgress();
    return { checkResult: '1', successAction: isLeaving ? '0' : '1', goodsCard: rowOf(item), ...counts() };
  }

  /** What isn't there of the goods is missing. */
  function check(item: Item, count: number): CheckAnswer {
    if (isUnsorted(item)) {
      return {
        checkResult: '0',
        alertMessage: '仓库还没有分拣这个商品，请稍后再核',
        alertButtons: [{ name: '知道了' }, page('查看未分拣商品', 'ViewMainNoSortGoodsList')],
      };
    }
    // Rounding to one decimal removes binary noise: 4 - 3.7 gives 0.2999999999999998, which
    // becomes 0.3. Without it a tiny remainder could turn a full count into a shortage.
    const short = Number((item.quantity - quantityWithin(count, item.quantity)).toFixed(1));
    return change(item, { state: short > 0 ? 'short' : 'checked', short });
  }

  return answersTo(warehouseCheckOperations, {
    mainCheckGetStatisticsInfo: () => {
      const { totalPackage, checkCounts, unCheckCounts } = counts();
      const short = inState('short').length;
      // Short items don't stand in the way; only open ones do.
      const isDone = unCheckCounts === 0;
      const bill = currentTaskBill(doneTasks);
      return {
        titleName: '核货中心',
        navigationButtons: bill
          ? [{ type: 'qrcode', name: '提货码', actionType: 'qrcode', actionContent: { billType: 1 } }]
          : [],
        infoList: bill
          ? [
              {
                header: {
                  name: bill.name,
                  description: `3号月台 计划${bill.leavesAt.slice(11)}出发`,
                  labels: [{ name: isDone ? '已完成' : '核货中', colorType: isDone ? 3 : 2, index: 0 }],
                },
                quotas: {
                  data: [
                    { name: '总数', current: totalPackage, unit: '件' },
                    { name: '已核', current: checkCounts, unit: '件' },
                    { name: '未核', current: unCheckCounts, unit: '件', currentColor: '#ff4d4f' },
                    ...(short ? [{ name: '报缺', current: short, unit: '件' }] : []),
                  ],
                },
                opInfo: {
                  data: [
                    page('未分拣', 'ViewMainNoSortGoodsList'),
                    page('逐件核货', 'ViewMainCheckGoodsList'),
                    isDone
                      ? page('去配送', 'ViewDeliverTask', 'primary')
                      : page('领货', 'ViewMainTakeGoodsList', 'primary'),
                  ],
                },
                warnInfo: items().some(isUnsorted) ? [{ name: '有商品还未分拣完成，请稍后再核' }] : [],
                ...linkTo('ViewMainTakeGoodsList'),
              },
            ]
          : [],
        handleButtons: {
          data: isDone ? [] : [{ name: '全部核完', buttonType: 'primary', actionType: 'allCheck' }],
        },
      };
    },

    mainCheckGetQrCode: () => ({
      content: {
        qrCodeString: `THM-${currentTaskBill(doneTasks)?.taskbillNo}`,
        qrCodeTitle: '请向仓库出示提货码',
      },
    }),

    // Without confirmation this changes nothing while items are open and answers with a question
    // that names the number of unsorted ones. The repeated request with `isConfirmed` settles
    // them.
    mainCheckconfirmCompleted: ({ isConfirmed }) => {
      const { unCheckCounts } = counts();
      const unsorted = items().filter(isUnsorted);
      if (unCheckCounts > 0 && !isConfirmed) {
        return {
          checkResult: '0',
          alertMessage: `还有${unCheckCounts}件商品未核，确认全部核完吗？${unsorted.length ? `其中${unsorted.length}件未分拣，将按缺货处理` : ''}`,
          alertButtons: [{ name: '再看看' }, { name: '全部核完', actionType: 'allCheck' }],
        };
      }
      // Has to come before the next loop. Unsorted items are still open here and would be marked
      // as checked there; as short items with their full quantity missing they are passed over.
      for (const item of unsorted) Object.assign(item, { state: 'short', short: item.quantity });
      for (const item of inState('open')) item.state = 'checked';
      noteProgress();
      return { checkResult: '1' };
    },

    mainCheckSelectorList: () => ({
      titleName: '逐件核货',
      navigationButtons: [
        {
          type: 'search',
          name: '搜索',
          ...linkTo('ViewMainCheckSearchGoods'),
        },
      ],
      filterData: {
        state: {
          type: 'multi_filter' as const,
          label: '状态',
          data: {
            key: 'state',
            menu: [
              { key: 'open', label: '未核' },
              { key: 'short', label: '报缺' },
              { key: 'checked', label: '已核' },
            ],
          },
        },
      },
    }),

    mainCheckGetGoodsList: request => {
      const { filter, searchContent = '' } = request;
      const [state] = filter?.state?.state ?? [];
      // Without a chosen state the list shows what still needs attention, which leaves out the
      // checked items.
      const shown = state ? inState(state) : inState('open', 'short');
      // Searches name and code as one text, so item 5 is found by its name or by 10005, the code
      // that its card shows.
      const found = shown.filter(item => `${goodsOf(item).name}${10_000 + item.id}`.includes(searchContent));
      return { titleName: '领货', goodsList: rowsAfter(found, request), ...counts() };
    },
    // Uses the common rows but empties their buttons, so these goods can be looked at and not
    // changed from here.
    mainCheckQueryUnSortingOrLack: request => ({
      titleName: '未分拣商品',
      goodsList: rowsAfter(items().filter(isUnsorted), request).map(row => ({ ...row, buttons: [] })),
    }),
    mainCheckQueryDriverDiffGoods: request => ({
      titleName: '核货差异',
      goodsList: rowsAfter(inState('short'), request).map(row => ({ ...row, buttons: [] })),
    }),

    mainCheckGetLackReasonList: () => ({
      report: ['仓库缺货', '商品破损', '规格不符'].map((label, value) => ({ label, value })),
    }),
    mainCheckConfirmCheck: ({ itemId, checkCount }) => check(find(itemId), checkCount),
    mainCheckCancelCheck: ({ itemId }) => change(find(itemId), { state: 'open' }),
    // Doesn't pass through `check`, so an unsorted item can be reported short; it then no longer
    // counts as unsorted, because that requires the open state.
    mainCheckConfirmLack: ({ itemId, reportCount }) => {
      const item = find(itemId);
      return change(item, { state: 'short', short: quantityWithin(reportCount, item.quantity) });
    },
    mainCheckCancelLack: ({ itemId }) => change(find(itemId), { state: 'open', short: 0 }),

    mainCheckGetQuality: ({ sampleTask }) => {
      if (sampleTask !== 'quality') return notMine;
      const { name, spec, picture } = goods[0];
      return {
        titleName: '质检问题提报',
        goods: {
          name,
          format: spec,
          img: picture,
          sortedNum: 12,
          packWeight: 5,
          goodsLevelStr: '一级',
          goodsDescribe: '新鲜脆嫩，大小均匀',
        },
        photoTask: { photo: { photoMinCount: 1 }, remark: {}, business: { id: 7 } },
        reasons: ['腐烂变质', '大小不均', '包装破损'].map((name, code) => ({ name, code: code + 1 })),
        handleButtons: { data: [{ name: '提交', buttonType: 'primary', actionType: 'upload' }] },
      };
    },
    submitCheckQuality: ({ sampleTask, commitFormBody }) => {
      if (sampleTask !== 'quality') return notMine;
      // A missing, empty or numeric zero `diffNum` is refused. The form arrives as JSON text, so
      // it has to be parsed first.
      if (!JSON.parse(commitFormBody).diffNum) throw new Refusal('请填写不合格数量');
    },
  });
};
