/*
 * Builds pictures with readable Chinese text as SVG: an invoice and two long guides made of
 * numbered cards. The drawings are put together once, when the module loads, and offered in one
 * table by name. The heights are fixed, and guide divides them evenly among its steps.
 */
import { icons } from '@iconify-json/ph';
import { svg } from './svg';

/** A long picture that explains something from top to bottom, step by step. */
function guide(height: number, title: string, steps: [text: string, icon: string][], color: string) {
  const TOP = 90;
  // Takes off the title and 20 units at the foot, then shares out the rest. For 5378 and nine
  // steps that is 5268 / 9, about 585 for each card with its gap of 16.
  const room = (height - TOP - 20) / steps.length;
  const cards = steps.map(([text, icon], index) => {
    const y = TOP + index * room;
    // The centre of the space between the card's heading and its lower edge. The icon is about 230
    // units high (256 * .9), hence the 115 below, so room should not fall under about 322.
    const middle = y + 60 + (room - 92) / 2;
    return `<rect x="16" y="${y}" width="343" height="${room - 16}" rx="12" fill="#ffffff"/><circle cx="48" cy="${y + 40}" r="16" fill="${color}"/><text x="48" y="${y + 46}" font-size="17" font-weight="bold" text-anchor="middle" fill="#ffffff">${index + 1}</text><text x="76" y="${y + 46}" font-size="17" font-weight="bold" fill="#262626">${text}</text><g color="${color}" transform="translate(${187 - 115} ${middle - 115}) scale(.9)">${icons.icons[`${icon}-duotone`].body}</g>`;
  });
  return svg(
    375,
    height,
    `<path fill="${color}" d="M0 0h375v${height}H0z"/><text x="187" y="56" font-size="24" font-weight="bold" text-anchor="middle" fill="#ffffff">${title}</text>${cards.join('')}`,
  );
}

/**
 * The prices add up to 320.00, which the invoice prints as fixed text; change both together.
 */
const lines = [
  ['新鲜胡萝卜', '3.60'],
  ['一级大豆油', '168.00'],
  ['鲜鸡蛋', '148.40'],
];
/**
 * Rows start at 156 and are 40 apart, and the rule below them lies at 284, so a fourth row at 276
 * would just fit and a fifth would not.
 */
const invoice = svg(
  400,
  400,
  `<path fill="#f5efe2" d="M0 0h400v400H0z"/><g stroke="#a8543b" fill="none"><path d="M20 84h360v250H20zM20 124h360M20 284h360M250 84v200"/><path d="M130 60h140M130 65h140"/></g><g fill="#a8543b" font-size="22"><text x="200" y="50" font-weight="bold" text-anchor="middle">增值税普通发票</text><g font-size="16"><text x="36" y="110">商品名称</text><text x="364" y="110" text-anchor="end">金额</text><text x="36" y="315">价税合计</text></g></g><g fill="#3a3a4a" font-size="16">${lines.map(([name, price], index) => `<text x="36" y="${156 + index * 40}">${name}</text><text x="364" y="${156 + index * 40}" text-anchor="end">${price}</text>`).join('')}<text x="364" y="315" font-weight="bold" text-anchor="end">¥320.00</text></g><g transform="rotate(-12 300 340)" fill="none" stroke="#d93a2b" stroke-width="3"><ellipse cx="300" cy="340" rx="62" ry="38"/><text x="300" y="346" font-size="16" text-anchor="middle" fill="#d93a2b" stroke="none">发票专用章</text></g>`,
);

/** Pictures that are there to be read. */
export const documents: Record<string, string> = {
  invoice,
  BJG_operator_guidance: guide(
    5378,
    '保价购怎么买',
    [
      ['打开保价购专场', 'storefront'],
      ['选择要保价的商品', 'carrot'],
      ['查看保价天数和价格', 'calendar-check'],
      ['加入购物车', 'shopping-cart'],
      ['与商户确认数量', 'handshake'],
      ['提交订单并支付', 'credit-card'],
      ['保价期内留意价格', 'chart-line-down'],
      ['买贵了，申请退差价', 'hand-coins'],
      ['差价退回商户账户', 'wallet'],
    ],
    '#ff9600',
  ),
  icon_scoreExplain: guide(
    2314,
    '积分怎样获得',
    [
      ['每月基础积分', 'calendar'],
      ['佣金折算积分', 'coins'],
      ['出勤积分', 'map-pin'],
      ['奖励积分', 'gift'],
      ['扣除积分', 'warning-circle'],
    ],
    '#3072f6',
  ),
};
