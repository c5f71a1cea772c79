import { icons } from '@iconify-json/ph';
import { svg } from './svg';

/** Fills a card of any size. */
const card = (color: string, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="351" height="110" viewBox="0 0 351 110" preserveAspectRatio="none"><rect width="351" height="110" rx="8" fill="${color}"/>${more}</svg>`;

const line = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 1" preserveAspectRatio="none"><path stroke="${color}" stroke-dasharray="4 3" d="M0 .5h300"/></svg>`;

/** Beside a title. */
const ornament = (isMirrored: boolean) =>
  svg(
    32,
    12,
    `<g fill="#ffffff" ${isMirrored ? 'transform="translate(32 0) scale(-1 1)"' : ''}><path d="m0 6 22-1.5v3z"/><path d="m27 2 4 4-4 4-4-4z"/></g>`,
  );

const gift = `<g color="#fd615b" opacity=".12" transform="translate(235 -5) scale(.48)">${icons.icons['gift-fill'].body}</g>`;

/** What the pages of a shopping festival are made of. */
export const festival: Record<string, string> = {
  meeting_place_title_left: ornament(false),
  meeting_place_title_right: ornament(true),
  meeting_place_seperatorLine_gray: line('#d9d9d9'),
  meeting_place_seperatorLine_orange: line('#ffb899'),
  meeting_place_tip_index: svg(8, 8, '<circle cx="4" cy="4" r="2.5" fill="#fd615b"/>'),
  meeting_place_vip_card_back: card('#fff5f4', gift),
  vip_task_card_icon1: card('#fff5f4', gift),
  vip_card_list_icon1: card(
    '#ffffff',
    '<path fill="#fff0ee" d="M8 0h84v110H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8"/><path stroke="#fd615b" stroke-dasharray="4 4" d="M92 4v102"/>',
  ),
  vip_card_single_icon1: card(
    '#ffffff',
    '<path fill="#fd615b" d="M8 0h104v110H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8"/>',
  ),
  vip_card_count_tag1:
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 18" preserveAspectRatio="none"><path fill="#ff9600" d="M8 0h28v10a8 8 0 0 1-8 8H0V8a8 8 0 0 1 8-8"/></svg>',
};
