import { icon, svg } from './svg';

/** Fills a phone of any height. */
const sky = (from: string, to: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="736" viewBox="0 0 1 1" preserveAspectRatio="none"><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#sky)" d="M0 0h1v1H0z"/></svg>`;

const panel = (width: number, height: number, color: string, text = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" rx="${Math.min(22, height / 2)}" fill="${color}"/><text x="50%" y="50%" dy=".35em" text-anchor="middle" font-family="sans-serif" font-size="18" fill="#fff">${text}</text></svg>`;

const ball = (radius: number, color: string, more = '') =>
  svg(180, 180, `<circle cx="90" cy="90" r="${radius}" fill="${color}"/>${more}`);

const days = [
  '#3b6ea8',
  '#4c7aa0',
  '#58798f',
  '#a86f4b',
  '#3f8f78',
  '#4f8a5b',
  '#b06a3b',
  '#a8543b',
  '#7a5ba8',
  '#b8456a',
];
const papers = ['#ffe1c9', '#ffe9cf', '#fff0d6', '#ffe6dc', '#fdeed0', '#ffe4d0'];
const yearIcons = {
  '2_1': 'calendar-heart',
  '2_2': 'fire',
  '2_3': 'receipt',
  '3_1': 'storefront',
  '3_2': 'sneaker-move',
  '3_3': 'shopping-cart',
  '3_4': 'heart',
  '4_1': 'plus-circle',
  '4_2': 'arrows-clockwise',
  '4_3': 'chart-line-up',
  '4_4': 'crown',
  '5_1': 'carrot',
  '5_2': 'coins',
  '5_3': 'basket',
};

const named = (entries: [name: string, image: string][]): Record<string, string> =>
  Object.fromEntries(entries);

/** The pictures of the salespeople's reviews of a year and of half a year, by the ends of their names. */
const storyImages: Record<string, string> = {
  ...named(papers.map((paper, index) => [`icon_ysummary_part${index + 1}_bg`, sky('#fffaf3', paper)])),
  ...named(
    Object.entries(yearIcons).map(([item, name]) => [`icon_ysummary_part${item}`, icon(name, '#ec5a3c')]),
  ),
  icon_ysummary_part2_dot: icon('circle-fill', '#ec5a3c'),
  icon_ysummary_next: svg(
    33,
    19,
    '<path fill="none" stroke="#ec5a3c" stroke-width="4" d="m3 3 13.5 12L30 3"/>',
  ),
  ...named(days.concat('#2f5d8c').map((day, index) => [`halfYear/${index + 1}`, sky(day, '#20304a')])),
  ...named(
    [2, 3, 4, 5, 6, 7].map(lines => [`halfYear/textBg/${lines}hole`, panel(311, 60 * lines, '#fffdf8')]),
  ),
  'halfYear/music_on': icon('music-notes-fill', '#ffffff'),
  'halfYear/music_off': icon('music-notes', '#cfd6e0'),
  'halfYear/share_bg': sky('#fff6e5', '#ffd9b0'),
  'halfYear/pageShare/header_border': ball(90, '#ffb84d'),
  'halfYear/page12/p12_bg': sky('#3a5ba8', '#8a6fd0'),
  'halfYear/page12/p12_person': icon('person-simple-run-fill', '#ffe9cf'),
  'halfYear/page12/p12_grass': svg(375, 80, '<path fill="#3f8f5b" d="M0 30Q190-20 375 30V80H0z"/>'),
  'halfYear/page12/p12_title': panel(280, 60, 'none', '下半年会怎样？'),
  'halfYear/page12/p12_btn_forecast': panel(130, 44, '#ff8a3c', '预测一下'),
  'halfYear/page12_2/p12_2_card': panel(260, 300, '#fffdf8'),
  'halfYear/page12_2/p12_2_btn_agin': panel(130, 44, '#5b8ff8', '再来一次'),
  'halfYear/page12_2/p12_2_btn_share': panel(130, 44, '#ff8a3c', '分享'),
  'halfYear/ball/light_down': ball(90, '#ffffff33'),
  'halfYear/ball/ball_down': ball(78, '#ffd15c'),
  'halfYear/ball/ball_middle': ball(60, '#ff8a3c', '<path fill="#ffd15c" d="M84 30h12v120H84z"/>'),
  'halfYear/ball/ball_up': ball(24, '#fffdf8'),
  'halfYear/ball/light_up': svg(180, 180, '<path fill="#fffdf8" opacity=".6" d="M86 20h8v50h-8z"/>'),
  'halfYear/ball/light_high': ball(88, '#fffdf8cc'),
};

export const storyImage = (name: string) => storyImages[/(halfYear\/.+|[^/]+)$/.exec(name)?.[0] ?? ''];
