import dayjs from 'dayjs';
import type { Figure } from '#/platform/numbers';
import { mark, type Part } from '../StoryLine';

/** A salesperson's first half of 2020. */
export interface HalfYear {
  /** When he joined. */
  entry_date?: string;
  music?: string;
  /** Households that he served, and the people in them. */
  tel_visit_family_count?: Figure;
  tel_visit_person_count?: Figure;
  company_visit_count?: Figure;
  /** In kilometres. */
  company_visit_distance?: Figure;
  first_order_company_name?: string;
  max_gmv_company_name?: string;
  max_gmv?: Figure;
  most_sku_name?: string;
  /** In percent. */
  increase_rate?: Figure;
  head_img?: string;
  bd_name?: string;
}

export interface StoryPage {
  /** The number of its picture. */
  picture: number;
  /** The picture behind its lines. */
  frame: string;
  lines: Part[][];
}

const SEASON_START = '2020-06-02';

const figure = (value: Figure = 0) => Number(value) || 0;
const count = (value?: Figure, decimals = 0) => ({ count: figure(value), decimals });

const page = (picture: number, frame: number, ...lines: (Part | Part[])[]): StoryPage => ({
  picture,
  frame: `${frame}hole`,
  lines: lines.map(line => (Array.isArray(line) ? line : [line])),
});

const work = page(
  4,
  7,
  '疫情最紧张的时候',
  '城市需要新鲜的食物',
  '你戴上口罩',
  '回到了岗位',
  '谢谢你的勇气',
  '谢谢你的担当',
  '谢谢你的家人',
  mark('因为有你，一切如常'),
);
const end = page(11, 3, '路还很长', '我们继续并肩前行', mark('Fenmarl感谢有你'));

function families(half: HalfYear) {
  return page(
    5,
    5,
    '餐厅关了门',
    '你就把菜送到家门口',
    ['一共服务了', count(half.tel_visit_family_count), '个人家庭用户'],
    ['让', count(half.tel_visit_person_count), '人吃上了新鲜的食物'],
    '这正是我们想做的事',
    mark('让人人吃上放心菜'),
  );
}

const noVisits = page(6, 3, '春节之后', '每一步都不容易', '你的坚持，我们都看见了');

function visits(half: HalfYear) {
  return page(
    6,
    7,
    '春节之后',
    '你又走上了熟悉的路',
    ['你一共拜访了', count(half.company_visit_count), '家商户'],
    ['走了', count(half.company_visit_distance, 2), '公里'],
    '有的店还没开门',
    '有的老板一筹莫展',
    '你对他们说',
    mark('“放心，有我在”'),
  );
}

const noPromotion = page(10, 3, '66大促', '你稳稳地守住了阵地', '保持状态，下次更好');

function promotion(half: HalfYear) {
  return page(
    10,
    4,
    '你全力以赴',
    '66大促',
    ['日均GMV比往常提升了', count(half.increase_rate, 2), '%'],
    '每一分都是你拼来的',
  );
}

/**
 * What the story tells between its cover and its end. Until the figures are known nothing is left out; who joined when
 * the season had begun has no figures.
 */
export function pagesOf(half: HalfYear = {}, isKnown = true): StoryPage[] {
  if (half.entry_date && dayjs(half.entry_date).isAfter(SEASON_START, 'day')) return [work, end];
  const has = (value: unknown) => !isKnown || Boolean(value);
  return [
    page(2, 3, '66赛季已经落幕', '是时候停下脚步', '回望这不平凡的半年'),
    page(3, 2, '2020年的开场', '和往年都不一样'),
    work,
    has(figure(half.tel_visit_family_count)) && families(half),
    has(figure(half.company_visit_count)) ? visits(half) : noVisits,
    has(half.first_order_company_name) &&
      page(
        7,
        6,
        '春节之后',
        mark(half.first_order_company_name),
        '在你维护的商户中，第一个完成下单',
        '炉火重新点燃',
        '街上有了烟火气',
        '生活回来了',
        '你也在其中',
      ),
    has(half.max_gmv_company_name) &&
      page(
        8,
        5,
        mark(half.max_gmv_company_name),
        '是春节后下单最多的商户',
        ['一共', count(half.max_gmv), '元'],
        '这份信任',
        '是你一点点攒下的',
      ),
    has(half.most_sku_name) &&
      page(
        9,
        5,
        '疫情期间',
        '你的商户下单最多的商品',
        ['居然是', mark(half.most_sku_name), '，'],
        '看来大家的口味',
        '出奇地一致',
      ),
    has(figure(half.increase_rate) > 0) ? promotion(half) : noPromotion,
    end,
  ].filter(shown => shown !== false);
}

/** What the ball may wish the user. */
export const wishes = [
  '一路长虹',
  '升职加薪',
  '业绩翻倍',
  '心想事成',
  '暴富',
  '单单必成',
  '平安喜乐',
  '万事胜意',
];

/** Long wishes are written smaller, so that the card holds them. */
export const wishSize = (wish: string) => (wish.length <= 2 ? 56 : 36);
