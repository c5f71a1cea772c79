/*
 * Handles shortage reports that wait to be received and then handed over. The list in the closure
 * of the default export holds a state for each difference, and move changes it; the two lists are
 * the same page function asked for different states. Cards are computed from the id alone, so they
 * stay the same between requests. A second report is a separate form, shown and checked without
 * changing a state.
 */
import { greenChannelOperations } from '#/features/driver/goodsCheck/greenChannel/operations';
import type { GreenChannelGoods } from '#/features/driver/goodsCheck/greenChannel/records';
import { goods } from '#dev/samples/goods';
import { linkTo } from '#dev/samples/links';
import { merchants } from '#dev/samples/merchants';
import { answersTo, notMine, Refusal, type RequestBody } from '../../sample';

/**
 * The task name is what both handlers of the second report test; with another one they answer
 * notMine.
 */
export const sampleParams = {
  ViewGreenChannelSubmitAgainPage: { sampleTask: 'secondDifference', taskbillNo: 'PS1' },
};

interface Difference {
  /**
   * Also the position in the list and the mark from which paging goes on, so ids must stay in step
   * with the array.
   */
  id: number;
  /** Reported goods wait to be received, then to be handed over. */
  state: 'reported' | 'received' | 'gone';
}

const photos = (photoMinCount: number) => ({
  photo: { photoMinCount },
  remark: {},
  business: { form: 'diff' },
});

/**
 * Derives varied figures from the id: 7 gives the number LT1007, 6 expected and 2 short. At least
 * 4 are expected and at most 3 are short, so a shortage never exceeds the amount.
 */
function cardOf({ id }: Difference): GreenChannelGoods {
  // The remainder starts over when there are more differences than sample goods.
  const { name, spec, unit } = goods[id % goods.length];
  return {
    header: {
      id,
      name,
      subTitles: [`规格：${spec}`, `单号：LT${1000 + id}`],
      thirdTitles: merchants.slice(id % 6, (id % 6) + 3).map(merchant => merchant.name),
      labels: [{ name: '绿通', colorType: 3 }],
    },
    datas: [
      { title: '应收', value: `${4 + (id % 5)}${unit}` },
      {
        title: '差异',
        value: `少${1 + (id % 3)}${unit}`,
        valueColor: '#ff4d4f',
        valueLabels: [{ name: '待处理', colorType: 2 }],
      },
    ],
    buttons: [
      { name: '撤销差异', buttonType: 'ghost-primary', actionType: 'cancel', actionContent: { diffId: id } },
      {
        name: '确认收货',
        buttonType: 'primary',
        actionType: 'customAlert',
        actionContent: {
          message: `确认收到${name}吗？`,
          submitTitle: '已收到',
          submitActionType: 'getGoods',
          submitActionContent: { diffId: id },
          cancelTitle: '取消',
        },
      },
    ],
    fromIds: String(id),
  };
}

export default () => {
  const differences = Array.from({ length: 34 }, (_, id): Difference => ({ id, state: 'reported' }));
  // Filters by state before cutting the page and goes on after an id, not an offset, so goods
  // moved in between don't make others skip. With a page size of 10, fromIds 9 gives ids 10 to 19
  // while these are in the state asked for.
  const page = (state: Difference['state'], { fromIds, pageSize }: RequestBody) =>
    differences
      .filter(difference => difference.state === state && (fromIds === '' || difference.id > Number(fromIds)))
      .slice(0, pageSize)
      .map(cardOf);
  // Nothing leaves gone, so a second cancellation or hand-over is refused.
  const move = (id: number, state: Difference['state']) => {
    if (differences[id].state === 'gone') throw new Refusal('差异已处理');
    differences[id].state = state;
  };

  return answersTo(greenChannelOperations, {
    mainCheckGreenChannelList: request => ({
      goodsList: page('reported', request),
      sendGoodsButton: {
        name: '去交货',
        buttonType: 'primary',
        ...linkTo('ViewGreenChannelSendGoodsList'),
      },
    }),
    // The codes follow the order of the names: 301, 302 and 303.
    mainCheckGreenChannelCancelLackReasonList: () =>
      ['商品已找到', '误报', '供应商已补货'].map((name, index) => ({ name, code: 301 + index })),
    mainCheckGreenChannelConfirmReceipt: ({ diffId }) => move(diffId, 'received'),
    mainCheckGreenChannelCancelLack: ({ diffId }) => move(diffId, 'gone'),

    mainCheckGreenChannelWaitSendGoodsList: request => ({
      goodsList: page('received', request),
      sendGoodsButton: { name: '确认交货', actionContent: { warehouseId: 1001 } },
    }),
    mainCheckGreenChannelConfirmSendGoods: ({ taskDetailId }) => {
      // Moves the goods one by one, so a refusal stops the loop with the earlier ones already
      // handed over.
      for (const id of taskDetailId) move(Number(id), 'gone');
    },

    mainCheckGreenChannelGetRnDiffDetail: ({ sampleTask }) => {
      if (sampleTask !== 'secondDifference') return notMine;
      // Shows the difference with id 1 whatever the task bill. The third reason has no photo task,
      // so it asks for no pictures.
      return {
        titleName: '二次报差异',
        goods: cardOf(differences[1]),
        reasons: [
          { name: '供应商少发', code: 'S1', photoTask: photos(1) },
          { name: '商品破损', code: 'S2', photoTask: photos(2) },
          { name: '其他', code: 'S3' },
        ],
        handleButtons: { data: [{ name: '提交', buttonType: 'primary', actionType: 'commit' }] },
      };
    },
    mainCheckGreenChannelAdditionTaskSubmit: ({ sampleTask, commitFormBody }) => {
      if (sampleTask !== 'secondDifference') return notMine;
      // The form arrives as JSON text and must contain a reason object; one without a code is
      // refused.
      if (!JSON.parse(commitFormBody).reason.code) throw new Refusal('请选择原因');
    },
  });
};
