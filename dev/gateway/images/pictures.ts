import { icons } from '@iconify-json/ph';
import { documents } from './documents';
import { festival } from './festival';

/** Goods around a text, in the colours of an occasion. */
function poster(width: number, height: number, text: string, from = '#12a05c', to = '#7ccf5f') {
  const size = Math.min(width, height);
  const goods = ['carrot', 'fish', 'orange-slice', 'shrimp', 'pepper', 'egg']
    .map((name, index) => {
      const x = ((index % 3) * width) / 2 - size / 5;
      const y = index < 3 ? -size / 8 : height - size / 3;
      const turned = `rotate(${index * 25 - 40} 128 128)`;
      return `<g transform="translate(${x} ${y}) scale(${size / 560}) ${turned}">${icons.icons[`${name}-duotone`].body}</g>`;
    })
    .join('');
  const fontSize = Math.min(34, height / 3, (width * 0.8) / text.length);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none"><linearGradient id="ground" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#ground)" d="M0 0h${width}v${height}H0z"/><g color="#ffffff" opacity=".35">${goods}</g><text x="50%" y="50%" dy=".35em" font-family="sans-serif" font-weight="bold" font-size="${fontSize}" text-anchor="middle" fill="#ffffff">${text}</text></svg>`;
}

/** An icon that fills its image. */
const large = (icon: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256" color="${color}">${icons.icons[icon].body}</svg>`;

/** An icon at the right end of a card's picture. */
const atRight = (icon: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-488 0 744 256" color="${color}">${icons.icons[icon].body}</svg>`;

/** A ground with an emblem in its lower half: texts stand above and below that. */
const emblem = (icon: string, color: string, from: string, to: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="513"><linearGradient id="ground" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#ground)" d="M0 0h375v513H0z"/><g color="${color}" transform="translate(85 215) scale(.8)">${icons.icons[icon].body}</g></svg>`;

/** Beside the texts of a card that leads on. */
const beside = (icon: string, from: string, to: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="351" height="162"><linearGradient id="ground"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#ground)" d="M0 0h351v162H0z"/><g color="#ffffff" opacity=".5" transform="translate(258 72) scale(.32)">${icons.icons[icon].body}</g></svg>`;

/** Salespeople under a cup, above the cards that lead into a team. */
const teamGround = `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="545"><linearGradient id="ground" y2="1" x2="0"><stop stop-color="#3b57d6"/><stop offset="1" stop-color="#080d33"/></linearGradient><path fill="url(#ground)" d="M0 0h375v545H0z"/><path fill="#ffffff" opacity=".08" d="M187 60 20 300h334z"/><g color="#ffd15c" transform="translate(142 92) scale(.35)">${icons.icons['trophy-fill'].body}</g><g color="#c9d4ff" transform="translate(110 152) scale(.6)">${icons.icons['users-three-fill'].body}</g></svg>`;

/** A cup between the dates and the name of a season. */
const seasonGround = `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="146"><linearGradient id="ground" y2="1"><stop stop-color="#3b57d6"/><stop offset="1" stop-color="#1d2a73"/></linearGradient><path fill="url(#ground)" d="M0 0h375v146H0z"/><path fill="#ffffff" opacity=".08" d="M187 66 40 0h90zM187 66 245 0h90zM187 66 0 110v36h60zM187 66l188 44v36h-60z"/><g color="#ffd15c" transform="translate(157 37) scale(.24)">${icons.icons['trophy-fill'].body}</g></svg>`;

/** Three steps for names, the first in the middle, with a medal above each. */
const podium = `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="168"><path fill="#2b2214" d="M0 0h375v168H0z"/>${[
  { x: 24, top: 87, color: '#a9b4c4' },
  { x: 133, top: 79, color: '#f0b429' },
  { x: 242, top: 87, color: '#c98a5c' },
]
  .map(
    ({ x, top, color }) =>
      `<path fill="#4a3b24" d="M${x} ${top}h109v${168 - top}H${x}z"/><path fill="${color}" d="M${x} ${top}h109v3H${x}z"/><g color="${color}" transform="translate(${x + 31} ${top - 50}) scale(.185)">${icons.icons['medal-fill'].body}</g>`,
  )
  .join('')}</svg>`;

/** What a photo of goods is to show. */
const example = (text: string, icon: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"><path fill="#e9f1fb" d="M0 0h300v200H0z"/><g color="#3a6ea8" transform="translate(95 22) scale(.43)">${icons.icons[icon].body}</g><text x="150" y="170" font-family="sans-serif" font-size="20" text-anchor="middle" fill="#3a6ea8">${text}</text></svg>`;

/** A stamp on a target that is reached. */
const reached =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="-18 0 136 100"><g transform="rotate(-18 50 50)" fill="none" stroke="#30c790" opacity=".55"><circle cx="50" cy="50" r="44" stroke-width="4"/><circle cx="50" cy="50" r="37" stroke-width="1.5"/><text x="50" y="58" font-family="sans-serif" font-size="22" font-weight="bold" text-anchor="middle" fill="#30c790" stroke="none">已达成</text></g></svg>';

/** Around the head of one of the first three. */
const crown = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 41 47" fill="${color}"><circle cx="20" cy="27" r="19"/><path d="m11 12-2-9 6 4 5-6 5 6 6-4-2 9z"/></svg>`;

/** Marks where a photo goes. */
const corners =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 183" preserveAspectRatio="none" fill="none" stroke="#3072f6" stroke-width="3"><path d="M2 28V2h26M272 2h26v26M298 155v26h-26M28 181H2v-26"/></svg>';

/** Lies over the upper left corner of a card. */
const newCorner =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28 28"><path fill="#fd615b" d="M0 0h28L0 28z"/><text x="3" y="13" font-family="sans-serif" font-size="11" font-weight="bold" fill="#ffffff">新</text></svg>';

const teamFigures = ['拜访 12', '下单 8', '新开 2'];
/** A salesperson with his figures, as the team's page lists him. */
const teamRow = `<svg xmlns="http://www.w3.org/2000/svg" width="343" height="120" font-family="sans-serif"><rect width="343" height="120" rx="6" fill="#ffffff"/><text x="16" y="36" font-size="16" font-weight="bold" fill="#262626">赵敏</text>${teamFigures
  .map((figure, place) => {
    const [name, count] = figure.split(' ');
    return `<g text-anchor="middle"><text x="${60 + place * 110}" y="76" font-size="18" font-weight="bold" fill="#262626">${count}</text><text x="${60 + place * 110}" y="100" font-size="12" fill="#999999">${name}</text></g>`;
  })
  .join('')}</svg>`;

/** Stands at the right of a dark page. */
const radar =
  '<svg xmlns="http://www.w3.org/2000/svg" width="380" height="200" fill="none" stroke="#8ea2ff" opacity=".6"><path fill="#8ea2ff" fill-opacity=".3" stroke="none" d="M270 100V20a80 80 0 0 1 69 40z"/><circle cx="270" cy="100" r="80"/><circle cx="270" cy="100" r="54"/><circle cx="270" cy="100" r="28"/><path d="M182 100h176M270 12v176"/></svg>';

/** Static images that their names alone don't tell how to draw, as large as phones show them. */
export const pictures: Record<string, string | undefined> = {
  ...documents,
  ...festival,
  demand_commodity_eg_1: example('整体外观', 'package-duotone'),
  demand_commodity_eg_2: example('条形码', 'barcode-duotone'),
  demand_commodity_eg_3: example('价格标签', 'tag-duotone'),
  invitation: poster(375, 667, '新鲜食材 次日送达', '#c8372d', '#e8604f'),
  icon_checked_circle: large('check-circle-fill', '#3072f6'),
  glab_task_share: large('trophy-duotone', '#ffd15c'),
  task_share_logo: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 155 51"><text x="50%" y="50%" dy=".35em" font-family="sans-serif" font-weight="bold" font-size="26" text-anchor="middle" fill="#ffd15c">抢目标</text></svg>`,
  icon_gift: large('gift-duotone', '#ff9600'),
  league_s8: seasonGround,
  bba_rank_stage1: podium,
  bba_header_bg: poster(375, 279, 'BBA争霸赛', '#2b2214', '#5c4725'),
  s6_pk_success: emblem('trophy-fill', '#ffe9a8', '#e0a52e', '#a8741a'),
  s6_pk_failure: emblem('shield-duotone', '#c5cfde', '#7485a3', '#46546d'),
  team_header_tip: large('question', '#d9d9d9'),
  team_header_deep_color_tip: large('question', '#999999'),
  mine_triangle_arrow: large('caret-right-fill', '#ffffff'),
  tel_status: large('phone', '#999999'),
  tel_status_s: large('phone-fill', '#30c790'),
  tel_status_gray: large('phone-slash', '#595959'),
  poster: poster(300, 380, '当季新品上市'),
  launch: poster(375, 680, '当季新品上市'),
  campaign: poster(351, 100, '周年庆 全场满减', '#e8472f', '#ff9a4d'),
  campaign_flat: poster(351, 80, '抢目标 赢奖励', '#d9392b', '#ff9a4d'),
  banner: poster(343, 75, '周年庆 全场满减', '#e8472f', '#ff9a4d'),
  income_banner: poster(343, 75, '多跑一单 多赚一份'),
  glab_task_head: poster(375, 200, '抢目标 赢奖励', '#d9392b', '#ff9a4d'),
  caption_mark: large('crown-simple-fill', '#ffb100'),
  captain_mark_white: large('crown-simple-fill', '#ffffff'),
  icon_top_one: large('medal-fill', '#f0b429'),
  icon_top_two: large('medal-fill', '#a9b4c4'),
  icon_top_three: large('medal-fill', '#c98a5c'),
  league_team_back: teamGround,
  tobe_caption: beside('flag-banner-fill', '#2b55c9', '#5b8ff8'),
  tobe_member_back: beside('users-fill', '#2c3c96', '#5b6fd6'),
  spring_league: poster(343, 120, '四季联赛', '#3b2a8c', '#8d6be0'),
  summer_league: poster(343, 120, '明星争霸赛', '#1d4fb8', '#4fb3e8'),
  flash_icon_auto: large('lightning-a', '#ffffff'),
  flash_icon_open: large('lightning-fill', '#ffffff'),
  flash_icon_close: large('lightning-slash', '#ffffff'),
  camera_icon: large('record-fill', '#ffffff'),
  camera_type: large('camera-rotate', '#ffffff'),
  weixin_friend: large('chats-circle-fill', '#07c160'),
  weixin_pyq: large('aperture-fill', '#07c160'),
  ding_icon: large('paper-plane-tilt-fill', '#3072f6'),
  icon_saler: large('identification-card', '#595959'),
  icon_saler_blue: large('identification-card', '#3072f6'),
  icon_saler_gray: large('identification-card', '#999999'),
  pic_shaper: corners,
  corner_shape: corners,
  icon_teamitem: teamRow,
  take_photo: large('camera-fill', '#ffffff'),
  my_set: large('gear', '#ffffff'),
  icon_grey_close: large('x-bold', '#808080'),
  icon_close_circle: large('x-circle-fill', '#999999'),
  mine_order: large('receipt', '#595959'),
  loadError: large('image-broken', '#bfbfbf'),
  icon_dan: large('circle', '#595959'),
  icon_dan_dis: large('check-circle-fill', '#bfbfbf'),
  icon_yeji: large('chart-bar', '#595959'),
  goods_state: large('package', '#3072f6'),
  clue_reject: large('x-circle', '#fd615b'),
  delete_red_icon: large('trash', '#fd615b'),
  delete_disable_icon: large('trash', '#bfbfbf'),
  icon_dele_r: large('x-circle-fill', '#fd615b'),
  icon_waiting_y: large('clock-fill', '#ffc105'),
  straight_face: large('user-focus-duotone', '#3072f6'),
  not_all: large('user-rectangle-duotone', '#ff9600'),
  not_block: large('eyeglasses-duotone', '#ff9600'),
  not_too_dark: large('moon-duotone', '#ff9600'),
  icon_rank_up_red: large('arrow-fat-up-fill', '#fd615b'),
  icon_rank_down_blue: large('arrow-fat-down-fill', '#3072f6'),
  upgrade_bg_sun: large('sun-fill', '#ffd15c'),
  driver_card_bg: atRight('truck-duotone', '#eef4fe'),
  icon_message_daiban: large('clipboard-text-fill', '#3072f6'),
  icon_message_tongzhi: large('bell-fill', '#ff9600'),
  icon_message_gonggao: large('megaphone-fill', '#30c790'),
  pending_message: large('clipboard-text-fill', '#3072f6'),
  notice: large('bell-fill', '#ff9600'),
  announcement: large('megaphone-fill', '#30c790'),
  card_new: newCorner,
  all_review: large('clipboard-text-fill', '#3072f6'),
  icon_readMark: large('circle-fill', '#fd615b'),
  icon_im_chatBack: large('circle-fill', '#3072f6'),
  rank_bg: large('trophy-duotone', '#f3c969'),
  icon_stars: large('sparkle-fill', '#ffd15c'),
  target_reached: reached,
  icon_first_crown_entry: crown('#f0b429'),
  icon_second_crown_entry: crown('#a9b4c4'),
  icon_third_crown_entry: crown('#c98a5c'),
  icon_first_1: large('circle-bold', '#ffd15c'),
  icon_second_2: large('circle-bold', '#d5dae3'),
  icon_third_3: large('circle-bold', '#e6c3a0'),
  match_first: large('medal-fill', '#f0b429'),
  match_second: large('medal-fill', '#a9b4c4'),
  match_third: large('medal-fill', '#c98a5c'),
  tag_top1: large('medal-fill', '#f0b429'),
  tag_top2: large('medal-fill', '#a9b4c4'),
  tag_top3: large('medal-fill', '#c98a5c'),
  radar,
  BJG_top_icon: poster(375, 160, '购物节 全场满减'),
  meeting_place_BJG_entry: poster(323, 100, '保价购 买贵退差价'),
  icon_newyear_header: poster(375, 245, '春节不打烊'),
  bba110: poster(204, 320, '110花粉'),
  bba_pollen: poster(102, 52, '花粉'),
  bank_com_logo: large('bank-fill', '#ffffff'),
  icon_dec: large('info', '#999999'),
  info_fill: large('info-fill', '#fd615b'),
  select_company: large('check-circle-fill', '#30c790'),
  icon_up_r: large('arrow-up-bold', '#2ec538'),
  icon_down_r: large('arrow-down-bold', '#ff4300'),
  sort_desc: large('sort-descending', '#3072f6'),
  sort_asc: large('sort-ascending', '#3072f6'),
  filter_open_status: large('caret-up-fill', '#3072f6'),
  filter_close_status: large('caret-down-fill', '#999999'),
};
