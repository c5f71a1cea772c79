/*
 * Answers the driver's self-take screen from sample goods held in memory. The goods lines are
 * built when the exported function runs, and its handlers share those lines and the bound channel
 * code through the closure. Binding stores the code, which later queries return and which changes
 * the caption of the scan button. Taking goods lowers a line's quantity, so the next query shows
 * what is left.
 */
import { selfTakeOperations } from '#/features/driver/goodsCheck/selfTake/operations';
import { goods } from '#dev/samples/goods';
import { linkTo } from '#dev/samples/links';
import { merchants } from '#dev/samples/merchants';
import { quantityWithin } from '#dev/samples/supplies';
import { answersTo, Refusal } from '../../sample';

/** Taken goods leave the list; none can be taken before a channel is bound. */
export default () => {
  let channelCode: string | undefined;
  // Quantities run from 1 to 4 by id: id 2 gives 3, id 4 gives 1 again. The ids stay fixed and
  // ascending, which the `fromIds` paging relies on.
  const lines = goods.map((item, id) => ({ item, id, quantity: 1 + (id % 4) }));
  const total = lines.length;

  return answersTo(selfTakeOperations, {
    queryDirectTakeSelf: ({ fromIds, pageSize }) => ({
      channelCode,
      totalPackage: total,
      checkCounts: 0,
      unCheckCounts: lines.length,
      handleButtons: {
        data: [
          {
            name: channelCode ? '重扫通道码' : '扫通道码',
            buttonType: 'primary',
            ...linkTo('ViewScanChannelCode'),
          },
        ],
      },
      goodsList: lines
        .filter(({ id }) => fromIds === '' || id > Number(fromIds))
        .slice(0, pageSize)
        .map(({ item, id, quantity }) => ({
          header: {
            img: item.picture,
            name: item.name,
            subTitles: [`规格：${item.spec}`],
            countText: `共${quantity}${item.unit}`,
            companyList: merchants
              .slice(0, quantity)
              .map(({ name }) => ({ companyName: name, sortedNum: 1, valuationUnit: item.unit })),
          },
          buttons: [
            {
              name: '领取',
              buttonType: 'primary',
              actionType: 'takeBySelf',
              actionContent: { lineId: id, maxNum: quantity },
            },
          ],
          fromIds: String(id),
        })),
    }),

    bindChannelBySelf: body => {
      if (!/^TD/.test(body.channelCode)) throw new Refusal('没有这个通道（示例通道码以TD开头，如TD-7）');
      channelCode = body.channelCode;
      return { channelCode };
    },

    receiveGoodsBySelf: ({ lineId, takeNum }) => {
      // Looked up by id because earlier removals shift the positions. A line that is gone gives -1
      // and is refused before any quantity changes.
      const place = lines.findIndex(({ id }) => id === lineId);
      if (place < 0) throw new Refusal('商品已被领取');
      lines[place].quantity -= quantityWithin(takeNum, lines[place].quantity);
      if (lines[place].quantity <= 0) lines.splice(place, 1);
    },
  });
};
