/*
 * Plays the receiving of suppliers' deliveries with spot checks, on supplies made afresh for each
 * run of the exported function. A scan finds the supply, notes a weight if one came along, and
 * then either answers with the check that is still wanted or receives the whole supply. The
 * supplies and the map of weights are the shared state: the list, the counter and the scan answers
 * are worked out from them on request, so a change made by one handler shows in the next answer of
 * another. Work on single goods lines is handed to the shared supply helpers.
 */
import { containerOperations } from '#/features/driver/branchReceiving/operations';
import { inspectionOperations } from '#/features/driver/goodsCheck/spotChecks/operations';
import { linkTo } from '#dev/samples/links';
import {
  createSupplies,
  findSupply,
  goodsScreen,
  openLines,
  receiveLine,
  receiveSupply,
  reportLack,
  type Supply,
} from '#dev/samples/supplies';
import { answersTo, type SampleRun } from '../../sample';

const PREFIX = 'CJ';

export const sampleParams = { ViewInspectionGoodList: { waybillNos: 'CJ00000000003' } };

const goodsLink = ({ code }: Supply) => `ViewInspectionGoodList?waybillNos=${code}`;
const cancel = { name: '取消', actionType: 'cancel' };

/** By its place, a supplier's delivery is received at once, weighed first or counted first. */
export default ({ ask }: SampleRun) => {
  const supplies = createSupplies(PREFIX);
  // Weights by supply code. An entry does two jobs: it ends the weighing check of the second
  // supply and gives the weight shown in the list.
  const weighed = new Map<string, number>();

  const find = (code: unknown) => findSupply(supplies, code);
  // Counts the lines marked as lacking in the third supply, the one picked for counting, and links
  // to its goods. `createSupplies` must therefore yield at least three supplies.
  const counter = () => ({
    current: supplies[2].lines.filter(({ lacking }) => lacking).length,
    ...linkTo(goodsLink(supplies[2])),
  });

  // Gives the alert for a check that is still due, or undefined. The position in `supplies`
  // decides: index 1 must be weighed until `weighed` has its code, index 2 must be counted as long
  // as its open lines are as many as its lines. Once one of, say, four lines is no longer open, 3
  // differs from 4 and the alert ends. Reordering the supplies would move the checks to other
  // suppliers.
  function wantedCheck(supply: Supply) {
    const place = supplies.indexOf(supply);
    if (place === 1 && !weighed.has(supply.code)) {
      const actionContent = { codeStr: supply.code, shipmentWeight: 36.5 };
      return {
        alertTitle: '称重抽检',
        alertMessage: `${supply.supplier}的包裹需要称重`,
        alertButtons: [cancel, { name: '去称重', actionType: 'weightInspection', actionContent }],
      };
    }
    if (place === 2 && openLines(supply).length === supply.lines.length) {
      return {
        alertTitle: '数量抽检',
        alertMessage: `请清点${supply.supplier}的商品`,
        alertButtons: [
          cancel,
          {
            name: '去清点',
            actionType: 'quantityInspection',
            actionContent: linkTo(goodsLink(supply)).actionContent,
          },
        ],
      };
    }
    return undefined;
  }

  return answersTo(inspectionOperations, {
    // The trolley figure comes from another feature's operation, asked on behalf of the same
    // driver, which is why this handler is async. An empty search text matches every code.
    getInspectionCheckContainerList: async ({ searchContent = '' }, driver) => ({
      titleName: '抽检收货',
      tips: '带“抽检”标签的包裹需要称重或清点',
      inspection: counter(),
      receivedTrolley: {
        current: (await ask(containerOperations, 'getMaterialList', {}, driver)).basketList?.length,
        ...linkTo('ViewSupplierMaterilaList?titleName=揽收台车'),
      },
      quotas: {
        data: [
          { name: '供应商', current: supplies.length, unit: '家' },
          { name: '已称重', current: weighed.size, unit: '单' },
        ],
      },
      handleButtons: {
        data: [
          { name: '输入编码', buttonType: 'ghost-primary', actionType: 'inputBind', actionContent: {} },
          { name: '换绑', buttonType: 'ghost-primary', actionType: 'showCode', actionContent: 'HB-0001' },
          { name: '扫码收货', buttonType: 'primary', ...linkTo('ViewInspectionScan') },
        ],
      },
      infoList: supplies
        .filter(({ code }) => code.includes(searchContent))
        .map(supply => {
          // Decides the status: with no open line left the supply counts as received, however the
          // lines were settled.
          const open = openLines(supply).length;
          const weight = weighed.get(supply.code);
          return {
            header: {
              name: supply.supplier,
              status: open
                ? { statusName: '待收货', statusType: 1 }
                : { statusName: '已收货', statusType: 2 },
              description: `编码：${supply.code}${weight ? `，实重${weight}斤` : ''}`,
              labels: wantedCheck(supply) ? [{ name: '抽检', colorType: 2 }] : [],
            },
            quotas: { data: [{ name: '待收商品', current: open, total: supply.lines.length, unit: '种' }] },
            opInfo: {
              data: [
                { name: '商品明细', buttonType: 'ghost-primary', ...linkTo(goodsLink(supply)) },
                {
                  name: '称重',
                  buttonType: 'ghost-primary',
                  actionType: 'weightInspection',
                  actionContent: { waybillNos: supply.code, shipmentWeight: 36.5 },
                },
              ],
            },
          };
        }),
    }),
    getInspectionFilter: () => ({}),
    getInspectionNum: counter,

    // The weight is stored before `wantedCheck` runs, so a scan that brings the weight of the
    // second supply passes at once. A missing, empty or zero weight is falsy after `Number` and
    // leaves the map alone.
    inspectionScanGoods: ({ codeStr, waybillNos, checkWeight }) => {
      const supply = find(codeStr || waybillNos);
      if (Number(checkWeight)) weighed.set(supply.code, Number(checkWeight));
      const alertResponse = wantedCheck(supply);
      // Only a request with `codeStr` is held up by an alert, and then nothing is received. One
      // that names the supply by `waybillNos` alone goes on to receiving even if a check is due.
      if (alertResponse && codeStr) return { responseType: 1, alertResponse, inspection: counter() };
      receiveSupply(supply);
      const content = { waybillNos: supply.code };
      return {
        responseType: 2,
        success: 1,
        voiceMsg: '收货成功',
        scanResult: {
          result: { resultString: '收货成功', resultColor: '#0DAF52' },
          titleArray: [supply.supplier],
          titleColor: '#262626',
          messageArray: [supply.code],
          buttons: [
            {
              name: '再次称重',
              buttonType: 'ghost-primary',
              actionType: 'weightInspection',
              actionContent: content,
            },
            {
              name: '全部收货',
              buttonType: 'primary',
              actionType: 'receiverAllGoods',
              actionContent: content,
            },
          ],
          ...linkTo(goodsLink(supply)),
        },
        inspection: counter(),
      };
    },
    weightSpection: ({ waybillNos, checkWeight }) => {
      // Stored under the code of the supply that was found, the key that `wantedCheck` and the
      // list look up. Weighing here doesn't receive anything; that takes a further request.
      weighed.set(find(waybillNos).code, Number(checkWeight));
      return { success: 2, voiceMsg: '称重完成' };
    },
    inspectionReceiveCheckAllGoods: ({ waybillNos }) => {
      receiveSupply(find(waybillNos));
      return {};
    },

    getInspectionCheckGoodsList: ({ waybillNos }) => goodsScreen(find(waybillNos)),
    inspectionReportCheckGoodsLack: body => {
      reportLack(supplies, body);
      return {};
    },
    inspectionReceiveCheckGoods: body => receiveLine(supplies, body),
    inspectionReceivePartGoods: body => receiveLine(supplies, body),
  });
};
