/*
 * Plays a branch line on which the driver receives goods from suppliers and calls at depots.
 * Supplies go from open to received by scan or by line, and are then marked as unloaded once
 * doneTasks holds their photos. Nodes go separately from arrival to departure, with the receipts
 * required before leaving. Supplies, unloaded codes and nodes are shared by the handlers through
 * the closure, and the cards are built from them on each request.
 */
import { branchCheckOperations } from '#/features/driver/goodsCheck/branchLines/operations';
import { linkTo } from '#dev/samples/links';
import {
  createSupplies,
  findSupply,
  goodsScreen,
  openLines,
  receiveLine,
  receiveSupply,
  reportLack,
} from '#dev/samples/supplies';
import { answersTo, notMine, Refusal, type SampleRun } from '../../sample';

/**
 * Goes to createSupplies and is tested before a lack or a line is booked; the sample waybill
 * number has to begin with it.
 */
const PREFIX = 'ZX';

export const sampleParams = {
  ViewCheckGoodsList: { waybillNos: 'ZX00000000001' },
  ViewBranchUploadReceipt: { nodeId: 0 },
};

/**
 * The keys status, open and done return in filterStr, where getCheckContainerList reads them, so
 * both places must agree.
 */
const filter = {
  status: {
    label: '收货状态',
    type: 'flat_filter' as const,
    data: {
      key: 'status',
      menu: [
        { key: 'open', label: '待收货' },
        { key: 'done', label: '已收货' },
      ],
    },
  },
};

/** Where the line unloads. */
const depots = ['通州集散地', '大兴集散地', '房山集散地'];

/** The driver signs in at a node, receives there, and leaves when the receipts have been photographed. */
export default ({ doneTasks }: SampleRun) => {
  const supplies = createSupplies(PREFIX);
  // Holds supply codes. It affects the status text and whether the unloading button is offered,
  // not the lines themselves.
  const unloaded = new Set<string>();
  // The id equals the position in the array, which the handlers rely on when they use nodeId as an
  // index. The state starts as ahead, becomes here on signing in and left on signing out.
  const nodes = depots.map((name, id) => ({ id, name, state: 'ahead', hasReceipts: false }));

  const find = (code: unknown) => findSupply(supplies, code);

  // Label and buttons both follow from the state: ahead offers arriving, here offers receiving and
  // leaving, and left offers nothing more.
  function nodeCard({ id, name, state, hasReceipts }: (typeof nodes)[number]) {
    // Shared by arrive and leave, so that branchSignIn and branchSignOut learn which node is
    // meant.
    const actionContent = { nodeId: id };
    const arrive = { name: '到达', buttonType: 'primary', actionType: 'arrive', actionContent };
    const leave = { name: '离开', buttonType: 'primary', actionType: 'leave', actionContent };
    const receive = { name: '去收货', buttonType: 'ghost-primary', ...linkTo('ViewCheckContainerList') };
    return {
      header: {
        name,
        address: `${name}东侧卸货区${id + 1}号门`,
        labels: [{ name: { ahead: '未到达', here: '已到达', left: '已离开' }[state] ?? '', colorType: 3 }],
        callPhone: { actionType: 'tel', actionContent: '13900030001' },
      },
      subjoinTaskList: [
        {
          taskTag: '拍',
          taskType: '1',
          title: '上传回单',
          subTitles: ['签字清晰', '每单一张'],
          statusName: hasReceipts ? '已完成' : '待完成',
          statusType: hasReceipts ? '1' : '0',
          ...linkTo(`ViewBranchUploadReceipt?nodeId=${id}`),
        },
      ],
      buttons: { data: { ahead: [arrive], here: [receive, leave], left: [] }[state] },
    };
  }

  return answersTo(branchCheckOperations, {
    getCheckContainerList: ({ filterStr, searchContent = '' }) => {
      // The filter is JSON text such as {"status":["open"]}, of which the first choice counts.
      // Without text the status is false, and nothing is filtered by it.
      const status = typeof filterStr === 'string' && JSON.parse(filterStr).status?.[0];
      // The search looks at the code alone. Comparing two booleans covers both choices: open keeps
      // supplies with open lines, done those with none.
      const shown = supplies.filter(
        supply =>
          supply.code.includes(searchContent) &&
          (!status || (status === 'open') === openLines(supply).length > 0),
      );
      // The quotas count the whole set of supplies, so they don't shrink with a search or a
      // filter.
      return {
        titleName: '支线收货',
        navigationButtons: [{ name: '任务', ...linkTo('ViewBranchCheckTasksList') }],
        quotas: {
          data: [
            { name: '供应商', current: supplies.length, unit: '家' },
            { name: '待收货', current: supplies.filter(it => openLines(it).length).length, unit: '家' },
          ],
        },
        handleButtons: {
          data: [
            { name: '输入编码收货', buttonType: 'ghost-primary', actionType: 'inputBind', actionContent: {} },
            { name: '扫码收货', buttonType: 'primary', ...linkTo('ViewCheckScan') },
          ],
        },
        infoList: shown.map(supply => {
          const { code, supplier, address, lines } = supply;
          // While lines are open the card offers just the details. With 0 open the unloading
          // button joins them, until the code is in unloaded. Its taskbillNo carries the supply
          // code, which deliverOver takes back.
          const open = openLines(supply).length;
          return {
            header: {
              name: supplier,
              status: open
                ? { statusName: '待收货', statusType: 1 }
                : { statusName: unloaded.has(code) ? '已卸货' : '已收货', statusType: 2 },
              description: `编码：${code}`,
              address: { name: address },
            },
            quotas: { data: [{ name: '待收商品', current: open, total: lines.length, unit: '种' }] },
            opInfo: {
              data: [
                {
                  name: '商品明细',
                  buttonType: 'ghost-primary',
                  ...linkTo(`ViewCheckGoodsList?waybillNos=${code}`),
                },
                ...(open || unloaded.has(code)
                  ? []
                  : [
                      {
                        name: '卸货完成',
                        buttonType: 'primary',
                        actionType: 'deliverOver',
                        actionContent: { taskbillNo: code },
                      },
                    ]),
              ],
            },
          };
        }),
      };
    },
    getFilter: () => ({ filter }),

    receiveCheckByScanCode: ({ codeStr, lng }) => {
      // The reverse of the test in branch receiving, which takes the scans without a position.
      if (!lng) return notMine;
      const supply = find(codeStr);
      // Read before receiveSupply, as afterwards a first scan would look like a repeat. One open
      // line out of several is enough to count as new.
      const isNew = openLines(supply).length > 0;
      receiveSupply(supply);
      const resultString = isNew ? '收货成功' : '重复收货';
      return {
        success: isNew ? 1 : 0,
        voiceMsg: resultString,
        result: { resultString, resultColor: isNew ? '#0DAF52' : '#F56C6C' },
        titleArray: [supply.supplier],
        messageArray: [supply.code],
        ...linkTo(`ViewCheckGoodsList?waybillNos=${supply.code}`),
      };
    },

    // Needs the entry photos: plus the code in doneTasks, for example photos:ZX00000000001. It
    // isn't added here, so a first try is usually refused with a link to the photo page, and the
    // driver confirms again afterwards.
    deliverOver: ({ taskbillNo }) => {
      if (doneTasks.has(`photos:${taskbillNo}`)) {
        unloaded.add(taskbillNo);
        return;
      }
      // The refusal carries the title, the message and the link for the dialog; sampleTask names
      // the same task as the entry tested above.
      throw new Refusal('请先拍照', {
        data: {
          alertTip: '还不能完成卸货',
          alertMessage: '请先拍摄卸货现场',
          ...linkTo(
            `ViewPhotographTaskList?executePoint=unLoading&taskbillNo=${taskbillNo}&sampleTask=photos`,
          ),
        },
      });
    },

    getCheckGoodsList: ({ waybillNos }) => goodsScreen(find(waybillNos), false),
    reportCheckGoodsLack: body => {
      // Codes with another prefix are left to other handlers through notMine.
      if (!String(body.waybillNos).startsWith(PREFIX)) return notMine;
      reportLack(supplies, body);
      return {};
    },
    // Returns nothing after booking the line, unlike reportCheckGoodsLack, which answers with an
    // empty object.
    receiveCheckGoods: body => {
      if (!String(body.waybillNos).startsWith(PREFIX)) return notMine;
      receiveLine(supplies, body);
    },
    // Receives the whole supply at once, as a scan does, but without telling new from repeated.
    receiveCheckAllGoods: ({ waybillNos }) => {
      receiveSupply(find(waybillNos));
      return {};
    },

    getBranchMultiNodeList: () => ({ titleName: '支线任务', taskList: nodes.map(nodeCard) }),
    branchSignIn: ({ nodeId }) => {
      // Changed before the card is built, so the reply already shows the buttons of the new state.
      nodes[nodeId].state = 'here';
      return { task: nodeCard(nodes[nodeId]) };
    },
    branchSignOut: ({ nodeId }) => {
      // Thrown before the state changes, so a refused node stays at here and can be left after the
      // upload.
      if (!nodes[nodeId].hasReceipts) throw new Refusal('请先上传回单');
      nodes[nodeId].state = 'left';
      return { task: nodeCard(nodes[nodeId]) };
    },
    // The first task asks for at least one photo; the one for damaged goods sets no minimum.
    getBranchPhotoReceiptList: () => ({
      titleName: '上传回单',
      photoTaskList: [
        { photo: { photoMinCount: 1 }, imageTips: ['签字和盖章要清晰'], remark: {}, business: { id: 1 } },
        { imageTips: ['破损商品（如有）'], business: { id: 2 } },
      ],
      handleButtons: { data: [{ name: '提交', buttonType: 'primary', actionType: 'upload' }] },
    }),
    commitBranchPhotoList: ({ nodeId }) => {
      // Lets branchSignOut pass and turns the task on the node's card to 已完成. The photos in the
      // request aren't looked at.
      nodes[nodeId].hasReceipts = true;
    },
  });
};
