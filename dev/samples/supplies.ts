/*
 * Keeps the deliveries that a branch receives from suppliers, shows them as a goods page and
 * applies what the user does to them. `createSupplies` makes the lines, `goodsScreen` and
 * `lineButtons` describe them, and the buttons carry the codes by which `receiveLine` and
 * `reportLack` find a line again. These change the lines in place, so the caller has to keep one
 * array and build the screen anew after each step. Whatever doesn't fit is thrown as a `Refusal`.
 */
import type { GoodsListAnswer } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { Refusal, type RequestBody } from '#dev/gateway/sample';
import { goods } from './goods';

interface SupplyLine {
  /**
   * Counts from 1 within its supply, so a line is only identified together with the supply's code.
   */
  id: number;
  goods: (typeof goods)[number];
  expected: number;
  received: number;
  /**
   * Once a lack is reported, this and `received` add up to `expected`.
   */
  lacking: number;
}

/** What one supplier brings to a branch. */
export interface Supply {
  /**
   * Thirteen characters with the prefix: a prefix of two letters is followed by the number padded
   * to eleven digits.
   */
  code: string;
  supplier: string;
  address: string;
  lines: SupplyLine[];
}

/**
 * What they bring must match names in `goods` exactly, as a name that isn't found there yields no
 * line. Lines follow the order of `goods`, not of these lists.
 */
const suppliers = [
  {
    supplier: '绿源蔬菜合作社',
    address: '北京市大兴区庞各庄镇瓜乡路3号',
    brings: ['新鲜胡萝卜', '球生菜', '二荆条干辣椒'],
  },
  {
    supplier: '海天水产批发（冷冻冷藏一体化供应中心朝阳分部）',
    address: '北京市朝阳区十八里店乡周家庄中路20号院8号楼1层',
    brings: ['冰鲜鲈鱼', '冷冻青虾仁'],
  },
  {
    supplier: '老周禽蛋',
    address: '北京市通州区宋庄镇小堡村北口',
    brings: ['鲜鸡蛋', '冷冻鸡翅中'],
  },
  {
    supplier: '丰年粮油',
    address: '北京市丰台区新发地汉龙物流园12号',
    brings: ['东北长粒香大米', '一级大豆油'],
  },
];

/** Suppliers' deliveries, whose codes begin with the prefix. */
export const createSupplies = (prefix: string): Supply[] =>
  suppliers.map(({ supplier, address, brings }, index) => ({
    code: `${prefix}${String(index + 1).padStart(13 - prefix.length, '0')}`,
    supplier,
    address,
    lines: goods
      .filter(({ name }) => brings.includes(name))
      .map((item, place) => ({
        id: place + 1,
        goods: item,
        expected: 6 + 4 * place,
        received: 0,
        lacking: 0,
      })),
  }));

export function findSupply(supplies: Supply[], wanted: unknown) {
  const supply = supplies.find(({ code }) => code === wanted);
  if (!supply) throw new Refusal('未找到该编码，请核对');
  return supply;
}

/**
 * Both numbers are needed: a line that lacks everything has received 0 and is still dealt with.
 */
export const isOpen = ({ received, lacking }: SupplyLine) => received + lacking === 0;
export const openLines = ({ lines }: Supply) => lines.filter(isOpen);

/** The buttons of a line, with all that they send back. */
export function lineButtons({ code }: Supply, line: SupplyLine, canReceivePart: boolean) {
  const { id, goods: item, expected, received, lacking } = line;
  // The same content goes with each button, so only `actionType` tells the actions apart. `lineOf`
  // reads back `waybillNos` and `checkOpNo`.
  const actionContent = {
    checkOpNo: id,
    taskbillNo: 'RW1',
    waybillNos: code,
    receiveType: 1,
    maxNum: expected,
    minNum: 0,
    decimalLength: item.byWeight ? 1 : 0,
  };
  const button = (name: string, actionType: string, buttonType = 'ghost-primary') => ({
    name,
    actionType,
    buttonType,
    actionContent,
  });
  // Has to come before the test of `received`, since a partial lack sets both: with 4 of 10
  // lacking, 6 are received, and the report can still be withdrawn.
  if (lacking) return [button('取消报缺', 'unLack')];
  if (received) return [];
  return [
    button('报缺', 'lack'),
    ...(canReceivePart ? [button('部分收货', 'partDelivery')] : []),
    button('收货', 'allDelivery', 'primary'),
  ];
}

/** A supply as the goods pages show it. */
export function goodsScreen(supply: Supply, canReceivePart = true): GoodsListAnswer {
  const { supplier, code, lines } = supply;
  const receiveAll = { actionType: 'receiverAllGoods', actionContent: { waybillNos: code } };
  return {
    titleName: supplier,
    quotas: {
      data: [
        { name: '待收商品', current: openLines(supply).length, total: lines.length, unit: '种' },
        { name: '缺货', current: lines.filter(({ lacking }) => lacking).length, unit: '种' },
      ],
    },
    handleButtons: {
      data: openLines(supply).length ? [{ name: '全部收货', buttonType: 'primary', ...receiveAll }] : [],
    },
    goodsList: lines.map(line => {
      const { goods: item, expected, received, lacking } = line;
      return {
        header: {
          img: item.picture,
          name: item.name,
          subTitles: [item.spec, supplier],
          countText: `应收${expected}${item.unit}`,
          subCountText: received ? `实收${received}${item.unit}` : '',
          subText: lacking ? `缺${lacking}${item.unit}` : '',
        },
        buttons: lineButtons(supply, line, canReceivePart),
      };
    }),
  };
}

/** How much is taken of something, which can't be more than there is. */
export function quantityWithin(typed: unknown, most: number, name = '数量') {
  // An empty field would otherwise count as 0. NaN fails both comparisons below, so that text
  // which isn't a number is refused too.
  const quantity = typed === '' ? Number.NaN : Number(typed);
  if (quantity >= 0 && quantity <= most) return quantity;
  throw new Refusal(`${name}应为0到${most}`);
}

/** A line that somebody has dealt with can't be received once more, nor be reported. */
function openLineOf(supplies: Supply[], body: RequestBody) {
  const line = lineOf(supplies, body);
  if (!isOpen(line)) throw new Refusal('该商品已处理，请刷新列表');
  return line;
}

function lineOf(supplies: Supply[], { waybillNos, checkOpNo }: RequestBody) {
  // Compares strictly, so the id must come back as the number that the button carried, not as
  // text.
  const line = findSupply(supplies, waybillNos).lines.find(({ id }) => id === checkOpNo);
  if (!line) throw new Refusal('商品不存在，请刷新列表');
  return line;
}

export function receiveLine(supplies: Supply[], body: RequestBody) {
  const line = openLineOf(supplies, body);
  // A refused quantity throws before the assignment and leaves the line open.
  line.received = quantityWithin(body.checkNum, line.expected);
}

/** None withdraws the report. */
export function reportLack(supplies: Supply[], body: RequestBody) {
  // Looks the line up with `lineOf`, because `openLineOf` would refuse one that has been reported.
  // Both numbers return to 0, which opens it again.
  if (!body.checkNum) {
    Object.assign(lineOf(supplies, body), { lacking: 0, received: 0 });
    return;
  }
  const line = openLineOf(supplies, body);
  const lacking = quantityWithin(body.checkNum, line.expected);
  // The rest counts as received at once: 4 lacking of 10 leaves 6, and the line is closed.
  Object.assign(line, { lacking, received: line.expected - lacking });
}

/**
 * Lines already dealt with keep their numbers, and without a supply nothing happens.
 */
export function receiveSupply(supply: Supply | undefined) {
  for (const line of supply ? openLines(supply) : []) line.received = line.expected;
}
