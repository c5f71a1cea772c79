/*
 * Turns the figures of a year into chapters of ready lines, which the pages only have to draw.
 * chaptersOf sets each figure into its sentence, either marked or plain, and goodsLines shortens
 * the goods of the first order. Missing figures leave gaps in the lines but drop no chapter,
 * except that the first needs an entry date.
 */
import type { Figure } from '#/platform/numbers';
import { mark, type Part } from '../StoryLine';

/** A salesperson's year. */
export interface YearFigures {
  /**
   * Also decides whether the first chapter is told.
   */
  entry_date?: string;
  day_count?: Figure;
  first_order_date?: string;
  first_company_name?: string;
  /** The goods of his first order, with commas between them. */
  sku_name?: string;
  visit_cnt?: Figure;
  /** How far he walked, in metres and around a football pitch. */
  distance?: Figure;
  distance_football?: Figure;
  visit_order_cnt?: Figure;
  most_visit_name?: string;
  first_visit_name?: string;
  new_nums?: Figure;
  reborn_nums?: Figure;
  /** The day with the most active merchants, and how many they were. */
  nums_dt?: string;
  active_nums?: Figure;
  company_name?: string;
  class_top?: string;
  amount_company_name?: string;
  class_company_name?: string;
}

export interface Item {
  /** The end of its icon's name. */
  icon?: string;
  /**
   * Each inner list is one line, its parts written one after the other.
   */
  lines: Part[][];
  /** Listed below. */
  goods?: string[];
}

export interface Chapter {
  /** Names its pictures. */
  part: number;
  title?: string;
  subtitle: string;
  items: Item[];
  /**
   * Stands below all the items; the chapters on merchants and favourites have one.
   */
  closing?: string;
}

/**
 * Counts lines, not names: the line for the rest takes one of the five.
 */
const MOST_GOODS = 5;

/** The first names; the last line counts those that have no room. */
export function goodsLines(names = '') {
  const goods = names.split(',');
  // Seven names give four and a fifth line that counts 7 - 4 = 3. Four names are returned as they
  // are.
  if (goods.length < MOST_GOODS) return goods;
  const shown = goods.slice(0, MOST_GOODS - 1);
  return [...shown, `等${goods.length - shown.length}个商品`];
}

/**
 * The spaces are part of the mark and set the figure off from the words on both sides: 12 becomes
 * two spaces, 12, two spaces. The default replaces only undefined, so a 0 is still written.
 */
const spaced = (value: Figure = '') => mark(`  ${value}  `);
/**
 * For figures that end their line and need no space after them.
 */
const before = (value: Figure = '') => mark(`  ${value}`);

/** What the story tells between its cover and its end. */
export function chaptersOf(year: YearFigures): Chapter[] {
  // Built in any case; the last line of the function leaves it out when there is no entry date.
  const start: Chapter = {
    part: 2,
    subtitle: '嗨，你好',
    items: [
      { icon: '2_1', lines: [[mark(year.entry_date)], ['我们第一次相遇']] },
      { icon: '2_2', lines: [['你已经奋斗了', spaced(year.day_count), '天，辛苦啦!']] },
      {
        icon: '2_3',
        lines: [[mark(year.first_order_date)], ['你完成了第一笔订单'], [mark(year.first_company_name)]],
        goods: goodsLines(year.sku_name),
      },
    ],
  };
  // The number of merchants who ordered opens its line, so it has spaces only behind it. The last
  // item has no icon, which makes it the 'plain' one for ChapterPage.
  const visits: Chapter = {
    part: 3,
    title: '这一年',
    subtitle: '你走了很多路',
    items: [
      { icon: '3_1', lines: [['一共完成了', spaced(year.visit_cnt), '次拜访']] },
      {
        icon: '3_2',
        lines: [
          ['走过', spaced(year.distance), '米'],
          ['相当于绕足球场走了', spaced(year.distance_football), '圈'],
        ],
      },
      { icon: '3_3', lines: [[mark(`${year.visit_order_cnt ?? ''}  `), '个商户在拜访后下单']] },
      { icon: '3_4', lines: [[mark(year.most_visit_name), '一定很特别'], ['你去的最多就是这儿啦']] },
      { lines: [['还记得么?'], ['你拜访的第一家商户是', mark(year.first_visit_name)]] },
    ],
  };
  // The day brings a style of its own, bold, where the other marks here come from mark().
  const merchants: Chapter = {
    part: 4,
    title: '这一年',
    subtitle: '你的努力没有白费',
    items: [
      { icon: '4_1', lines: [['新开商户', before(year.new_nums)]] },
      { icon: '4_2', lines: [['复活商户', before(year.reborn_nums)]] },
      {
        icon: '4_3',
        lines: [
          [{ mark: year.nums_dt ?? '', style: { fontWeight: 'bold' } }],
          ['日活高达', before(year.active_nums)],
        ],
      },
      { icon: '4_4', lines: [['你的商户中'], [mark(year.company_name), '下单最多']] },
    ],
    closing: '忍不住为你点赞！',
  };
  // Names stand here as plain parts, which must be strings, hence the empty fallback; the emphasis
  // is on the words after them.
  const favourites: Chapter = {
    part: 5,
    title: '这一年',
    subtitle: '你的付出 TA见证',
    items: [
      {
        icon: '5_1',
        lines: [
          [year.class_top ?? '', '品类'],
          ['在你的商户中', mark('最受欢迎')],
        ],
      },
      { icon: '5_2', lines: [[year.amount_company_name ?? ''], ['花的钱', mark('最多')]] },
      { icon: '5_3', lines: [[year.class_company_name ?? ''], ['买的品类', mark('最丰富')]] },
    ],
    closing: '记得跟他们道一句新年祝福喔~',
  };
  // Three or four chapters; YearPage takes the length of its pager from this list, so a chapter
  // added here needs no change there, only pictures for its part.
  return [...(year.entry_date ? [start] : []), visits, merchants, favourites];
}

/** The end: thanks, then wishes. */
export const thanks: Part[][][] = [
  [
    ['谢谢你这一年的努力'],
    ['每一份订单里，都有', mark('你的汗水')],
    ['风里雨里，你一直在路上'],
    [mark('这一年，辛苦了！')],
  ],
  [
    ['春节就要到了'],
    ['愿你放下忙碌，好好休息'],
    ['愿你和家人团团圆圆'],
    ['愿你的商户生意兴隆'],
    ['祝你假期愉快'],
    [mark('Fenmarl感谢有你')],
  ],
];
