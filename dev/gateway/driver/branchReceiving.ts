/*
 * Answers requests about containers and about the waybills derived from them, using samples held
 * in memory. The default export builds the containers, a second list with waybill codes and a set
 * of received codes, and both groups of handlers close over these. A scan adds to the set, which
 * decides what the supplier and basket lists show, while the detail handlers look up a code
 * without consulting it. Because the two lists share their line objects, a change made to a line
 * through a waybill is also seen in its container.
 */
import { containerOperations, waybillOperations } from '#/features/driver/branchReceiving/operations';
import { linkTo } from '#dev/samples/links';
import {
  createSupplies,
  findSupply,
  goodsScreen,
  isOpen,
  lineButtons,
  openLines,
  receiveLine,
  receiveSupply,
  reportLack,
  type Supply,
} from '#dev/samples/supplies';
import { answersTo, notMine } from '../sample';

/**
 * Besides going to createSupplies, this prefix is what waybillOf replaces and what reportGoodsLack
 * tests, and the sample parameters below spell it out, so they have to change together.
 */
const PREFIX = 'RQ';
const WAYBILL_PREFIX = 'YD';
/**
 * A string pattern replaces the first match alone: RQ00000000001 becomes YD00000000001, and a code
 * without the prefix comes back unchanged.
 */
const waybillOf = (code: string) => code.replace(PREFIX, WAYBILL_PREFIX);
/**
 * Counts a line as arrived unless a lack is booked on it. A line short of part of its amount is
 * therefore left out, while one that is still open counts.
 */
const arrivedLines = ({ lines }: Supply) => lines.filter(({ lacking }) => !lacking);

/**
 * The waybill number is derived with waybillOf, so the basket page and the check page open on the
 * same goods.
 */
export const sampleParams = {
  ViewSupplierList: { taskbillNo: 'RW1' },
  ViewSupplierScan: { taskbillNo: 'RW1' },
  ViewSupplierMaterilaList: { taskbillNo: 'RW1', titleName: '已收筐' },
  ViewSupplierGoodsByBasket: { basketCode: 'RQ00000000001' },
  ViewSupplierCheckGoods: { sampleTask: 'waybill', waybillNos: waybillOf('RQ00000000001') },
};

/** Containers show once their code has been received. Then their goods are counted, by the container or its waybill. */
export default () => {
  // Built inside the function and not at module level, because the handlers below share this list
  // as their state.
  const containers = createSupplies(PREFIX);
  // The lines are the same ones.
  const waybills = containers.map(container => ({ ...container, code: waybillOf(container.code) }));
  // One container counts as received from the start, so the lists have something to show before a
  // scan. This needs at least one container, as reading the code of a missing one would throw.
  const received = new Set([containers[0].code]);
  // A function, since the set grows with scans. The result keeps the order of the containers, not
  // that of the scans.
  const arrived = () => containers.filter(({ code }) => received.has(code));

  return {
    ...answersTo(containerOperations, {
      // One count of open lines drives both the status and the quota: with 2 of 5 lines open the
      // card says 待核对 and 2 of 5, with none open it says 已收货.
      getReceivingSupplierList: () => ({
        verifyInfoList: arrived().map(container => ({
          header: {
            name: container.supplier,
            status: openLines(container).length
              ? { statusName: '待核对', statusType: 1 }
              : { statusName: '已收货', statusType: 2 },
            description: `容器编码：${container.code}`,
            address: { name: container.address },
          },
          quotas: {
            data: [
              {
                name: '待核对商品',
                current: openLines(container).length,
                total: container.lines.length,
                unit: '种',
              },
            ],
          },
          opInfo: {
            data: [
              {
                name: '运单商品',
                buttonType: 'ghost-primary',
                ...linkTo(
                  `ViewSupplierCheckGoods?sampleTask=waybill&waybillNos=${waybillOf(container.code)}`,
                ),
              },
              {
                name: '查看筐',
                buttonType: 'primary',
                ...linkTo('ViewSupplierMaterilaList?titleName=已收筐'),
              },
            ],
          },
        })),
      }),

      // Books a scan and reports whether it was the first of its container. A repeat is answered
      // with success 0, not refused.
      receiveByScanCode: ({ codeStr, lng }) => {
        // With a position it comes from a branch line.
        if (lng) return notMine;
        // The code of the container found is what gets stored and shown, not the scanned text.
        const { supplier, code, lines } = findSupply(containers, codeStr);
        // Has to be read before the add, or a first scan would look like a repeat. Scanning a
        // second container gives success 1 and a count of 2; scanning it again gives success 0,
        // and the count stays 2.
        const isNew = !received.has(code);
        received.add(code);
        return {
          success: isNew ? 1 : 0,
          result: isNew
            ? { resultString: '收货成功', resultColor: '#0DAF52' }
            : { resultString: '重复收货', resultColor: '#F56C6C' },
          subTitle: '已收容器',
          count: received.size,
          titleArray: [supplier],
          messageArray: [code, `${lines.length}种商品`],
          ...linkTo(`ViewSupplierGoodsByBasket?basketCode=${code}`),
        };
      },

      // Package numbers count lines, not units: baskets with 5 lines, one of them lacking, and 4
      // lines without a lack give 8.
      getMaterialList: () => ({
        receiverBasketNum: arrived().length,
        receiverPackageNum: arrived().flatMap(arrivedLines).length,
        basketList: arrived().map(container => {
          const { code, supplier, lines } = container;
          // Spread into both the card and its button, so the two lead to the same page.
          const goods = linkTo(`ViewSupplierGoodsByBasket?basketCode=${code}`);
          return {
            code,
            name: supplier,
            realityReciverPackNum: arrivedLines(container).length,
            shouldReciverPackNum: lines.length,
            opInfo: { data: [{ name: '看商品', buttonType: 'ghost-primary', ...goods }] },
            ...goods,
          };
        }),
      }),

      getMaterialGoodsDetailList: ({ basketCode }) => {
        const basket = findSupply(containers, basketCode);
        return {
          basketName: `筐 ${basket.code}`,
          totalPackageNum: basket.lines.length,
          alreadyPackageNum: arrivedLines(basket).length,
          goodsList: basket.lines.map(line => {
            const { goods, expected, lacking } = line;
            // The header takes its count text from here, and the buttons get the whole set for the
            // dialog that asks for the lack.
            const texts = {
              title: goods.name,
              subTitle: `应收${expected}${goods.unit}`,
              thirdTitle: '请输入缺货数量',
            };
            // The allDelivery button is dropped because goods are only reported as lacking here.
            // The texts are spread last, so they win over fields of the same name in
            // actionContent.
            return {
              header: {
                image: goods.picture,
                name: goods.name,
                subTitles: [goods.spec],
                countText: texts.subTitle,
                subCountText: lacking ? `缺${lacking}${goods.unit}` : '',
              },
              buttons: lineButtons(basket, line, false)
                .filter(({ actionType }) => actionType !== 'allDelivery')
                .map(button => ({ ...button, actionContent: { ...button.actionContent, ...texts } })),
            };
          }),
        };
      },

      reportGoodsLack: body => {
        // String turns a missing number into text that fails the test, so such a request ends in
        // notMine and doesn't throw.
        if (!String(body.waybillNos).startsWith(PREFIX)) return notMine;
        reportLack(containers, body);
        return {};
      },
    }),

    ...answersTo(waybillOperations, {
      // Buttons stay enabled while a line is open or has a lack, so a lack can still be corrected
      // after the line is closed.
      getWayBillGoods: ({ waybillNos }) => {
        const waybill = findSupply(waybills, waybillNos);
        return {
          ...goodsScreen(waybill),
          goodsList: waybill.lines.map(line => ({
            goodsType: line.goods.byWeight ? 1 : 3,
            skuName: line.goods.name,
            ssuName: line.goods.name,
            skuFormat: line.goods.spec,
            physicalUnit: line.goods.unit,
            expectNum: line.expected,
            verifyNum: line.received,
            buttonData: {
              data: lineButtons(waybill, line, true).map(button => ({
                ...button,
                enable: isOpen(line) || line.lacking ? 1 : 0,
              })),
            },
          })),
        };
      },
      setWayBillReportLack: body => {
        reportLack(waybills, body);
        return {};
      },
      // Drops the result of receiveLine, whereas receivePartGoods hands it back to the caller.
      receiveAllGoods: body => {
        if (!String(body.waybillNos).startsWith(WAYBILL_PREFIX)) return notMine;
        receiveLine(waybills, body);
      },
      receivePartGoods: body => receiveLine(waybills, body),
      // Receives the waybill as a whole; the lines it works on are those the container lists
      // count.
      setWayBillCheckOver: ({ waybillNos }) => {
        receiveSupply(findSupply(waybills, waybillNos));
        return {};
      },
    }),
  };
};
