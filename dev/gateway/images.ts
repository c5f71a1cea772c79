/*
 * Turns the path of a static image into SVG text, so that pages have something to show for each
 * name. The path loses its extension, then passes through a chain of checks in drawImage that runs
 * from exact file names to loose guesses; the first hit returns. Only when no table knows the file
 * is its name split into words, which choose an icon and a colour. Icon bodies from the Phosphor
 * set paint with currentColor, so the color attribute on the surrounding svg decides how they
 * look. Nothing is kept between calls.
 */
import { icons } from '@iconify-json/ph';
import { storyImage } from './storyImages';
import { summaryImages } from './summaryImages';

/** What a word in an image's name shows. Where a name has several, the first one here counts. */
const pictograms = {
  person: 'user-fill',
  underway: 'clock',
  success: 'check-circle-fill',
  failure: 'x-circle-fill',
  plan: 'map-pin-fill',
  cam: 'camera',
  private: 'storefront',
  public: 'storefront-fill',
  flash: 'lightning',
  map: 'map-trifold',
  list: 'list',
  commission: 'coins',
  coupon: 'ticket',
  score: 'chart-line-up',
  sys: 'strategy',
  current: 'gps-fix',
  tool: 'wrench',
  workbench: 'squares-four',
  team: 'users-three',
  my: 'user',
  home: 'house',
  comp: 'storefront',
  mark: 'circle-fill',
  select: 'caret-down',
  spread: 'caret-down',
  forward: 'caret-right',
  light: 'caret-left',
  loading: 'circle-notch',
  close: 'x',
  more: 'dots-three',
  wrong: 'x',
  transfer: 'arrows-left-right',
  checked: 'check',
  reverse: 'arrow-counter-clockwise',
  qrcode: 'qr-code',
  print: 'printer',
  search: 'magnifying-glass',
  tel: 'phone',
  telephone: 'phone',
  add: 'plus-circle-fill',
  del: 'minus-circle-fill',
  notice: 'megaphone-simple',
  empty: 'package',
  truck: 'truck',
  trunk: 'truck',
  delivery: 'truck',
  deliver: 'truck',
  send: 'package',
  grab: 'hand-grabbing',
  shop: 'storefront',
  store: 'storefront',
  merchant: 'storefront',
  address: 'map-pin',
  location: 'map-pin',
  route: 'path',
  profile: 'user-circle',
  head: 'user-circle',
  people: 'users',
  guanli: 'users',
  fuwu: 'headset',
  zan: 'thumbs-up',
  glory: 'medal',
  mini: 'medal',
  congratulate: 'medal',
  ribbon: 'confetti',
  rank: 'medal',
  point: 'coins',
  fare: 'money',
  money: 'money',
  pandect: 'chart-pie-slice',
  analysis: 'chart-pie-slice',
  task: 'clipboard-text',
  message: 'chat-circle-dots',
  chat: 'chat-circle-dots',
  weixin: 'chat-circle-dots',
  set: 'gear',
  edit: 'pencil-simple',
  refresh: 'arrows-clockwise',
  filter: 'funnel',
  dele: 'x-circle-fill',
  load: 'download-simple',
  time: 'clock',
  module: 'squares-four',
  logout: 'sign-out',
  feedback: 'chat-text',
  price: 'currency-cny',
  kill: 'lightning',
  quality: 'seal-check',
  poster: 'image',
  pull: 'caret-down',
  down: 'caret-down',
  up: 'caret-up',
  left: 'caret-left',
  share: 'share-network',
  back: 'caret-left',
  right: 'caret-right',
  arrow: 'caret-right',
  addross: 'map-pin',
  baifang: 'identification-badge',
  driver: 'steering-wheel',
  dan: 'check-circle-fill',
  nes: 'chart-line-up',
  quaylo: 'truck',
  zhuyi: 'warning-circle',
  unselect: 'circle',
  completed: 'check-circle',
  pass: 'check-circle-fill',
  shopphoto: 'storefront',
  shopex: 'storefront',
  sel: 'check-circle-fill',
  chest: 'treasure-chest',
  theme: 'trophy',
  selected: 'check-circle-fill',
  unselected: 'circle',
  top: 'medal',
  logo: 'storefront',
  collect: 'star',
  navigation: 'navigation-arrow',
  mask: 'hand-pointing',
  visit: 'identification-badge',
  tips: 'warning-circle-fill',
  waiting: 'clock',
  meun: 'list',
  serach: 'magnifying-glass',
  growth: 'chart-line-up',
  org: 'tree-structure',
  switch: 'user-switch',
  victory: 'trophy',
  fail: 'flag',
  draw: 'handshake',
  suc: 'check-circle-fill',
  photo: 'camera',
  shaper: 'frame-corners',
  brannock: 'article',
  portrait: 'user-circle-fill',
  member: 'user-fill',
};

/**
 * Read in two ways: directly, as in colors.gray, and through found, where the first entry that
 * occurs in the name wins. So a name with both success and white turns out green, because success
 * stands higher. Put a word that must beat others above them.
 */
const colors = {
  un: '#bfbfbf',
  underway: '#3072f6',
  success: '#30c790',
  failure: '#fd615b',
  dan: '#3072f6',
  completed: '#bfbfbf',
  sel: '#3072f6',
  white: '#ffffff',
  black: '#262626',
  gray: '#bfbfbf',
  grey: '#bfbfbf',
  red: '#f56c6c',
  yellow: '#ff9600',
  blue: '#3072f6',
  green: '#0daf52',
};

/** Their names don't tell that they stand on a coloured title bar or on a camera's picture. */
const onDark =
  /common\/icon_(scan|search|truck_load|timeSelect)$|icon_detail_right|icon\/(icon_search$|map_mode|store_list_mode|flash_icon|new\/pop_close|camera_|pk_|mask_detail|task_share_|glab_task_share|action_theme|chest_|shadow_list|sku_kill)/;

/** Texts or pictures stand on these, too. */
const grounds: Record<string, string | undefined> = {
  icon_store_btn_selected_new: '#3072f6',
  icon_store_btn_normal: '#f5f5f5',
  icon_store_coupon: '#fff3f2',
  icon_store_placeholder: '#f2f3f5',
  icon_detail_right_bg: '#5b8ff8',
  bg_coupon_s: '#fff6f0',
  icon_coupon_bg: '#fff6f0',
  bg_linear_gradient_1: '#3072f6',
  tarnwick_background: '#2e6be0',
  icon_pool_back1: '#3072f6',
  icon_pool_back2: '#3072f6',
  detail_shdow: '#ffffff',
  btn_bg_gradient_enabled: '#ffd15c',
  btn_bg_gradient_disabled: '#f7ead0',
  task_share_bg: '#8f2a22',
  glab_task_head: '#e8604f',
  poster_bg: '#c8372d',
  pending_receive_blank: '#fd615b',
  bonus_not_open: '#cccccc',
  icon_progress_arrow: '#ffffff',
  icon_rankBack_p1: '#4a5a70',
  icon_rankBack_p1_y: '#dcdfe4',
  icon_rankBack_p2: '#e6c3a0',
  icon_rankBack_p3: '#d5dae3',
  icon_rankBack_p4: '#ecd79a',
  icon_rankBack_p5: '#b9dce6',
  icon_rank_i_p1: '#6b7d96',
  icon_rank_i_p1_y: '#eef0f3',
  icon_rank_i_p2: '#f4e0cb',
  icon_rank_i_p3: '#eef0f5',
  icon_rank_i_p4: '#f8edcd',
  icon_rank_i_p5: '#dff0f5',
  rank_back: '#3d3a66',
  icon_rank_back_loading2: '#3d3a66',
  icon_first_back: '#c9962b',
  icon_second_back: '#8c98a8',
  icon_third_back: '#a9714b',
  upgrade_colors: '#e8604f',
  downgrade_gray: '#8c98a8',
  pk_combat: '#4b2a8c',
  pk_result: '#4b2a8c',
  sku_kill_bg: '#fd615b',
  pk_card1: '#f3c969',
  pk_card2: '#7b5cc4',
  league_s8: '#1d2a73',
  score_back: '#2b55c9',
  BUFF: '#8a5a1e',
  current_pk_back2: '#1a2560',
  current_pk_title_back: '#2c3c96',
  box_dark_back2: '#141d52',
  box_light_back2: '#1d2866',
  s6_pk_success: '#c9962b',
  s6_pk_failure: '#5a6a85',
  room_background: '#6b2b3f',
  success_back_red: '#fd615b',
  success_fail_gray: '#8c98a8',
  team_value_back2: '#1d2a73',
  award_back: '#ffdf94',
  tobe_caption: '#2b55c9',
  tobe_member_back: '#2c3c96',
  league_team_back: '#1d2a73',
  chose_pk_back: '#1d2a73',
  chose_pk_card_back: '#2b55c9',
  team_name_back: '#2c3c96',
  s6_match_success: '#2b55c9',
  meeting_place_back: '#ff5615',
  meeting_place_tip_back1: '#fff5f4',
  shenquan_back: '#fd615b',
  icon_newyear_bg1: '#d93a2b',
  icon_newyear_rule: '#c8372d',
  icon_newyear_time: '#fff3dc',
  bank_bg: '#ffffff',
  bba_header_bg: '#2b2214',
  bba_btn_selected: '#d7b37b',
  bba_btn_unselected: '#2b2214',
  bba_btn_cate_selected: '#d7b37b',
  bba_btn_cate_unselected: '#4a3b24',
  bba_rule: '#d7b37b',
  bba_rank_stage1: '#2b2214',
  bba_car_detail: '#2b2214',
  bba_my_bar: '#d7b37b',
  bba_my_des: '#2b2214',
};

/** Short texts on a colour, with the proportions of their images. */
const labels: Record<string, [text: string, color: string, width: number] | undefined> = {
  icon_store_new: ['新品', '#fd615b', 35],
  icon_coupon_new: ['新', '#fd615b', 24],
  bronze_vip: ['青铜', '#a9714b', 52],
  silver_vip: ['白银', '#8c98a8', 52],
  gold_vip: ['黄金', '#c9962b', 52],
  platinum_vip: ['铂金', '#5f7f9c', 52],
  diamonds_vip: ['钻石', '#6a6fd8', 52],
  over_date: ['已过期', '#bfbfbf', 44],
  icon_first_tag: ['1', '#c9962b', 16],
  icon_second_tag: ['2', '#8c98a8', 16],
  icon_third_tag: ['3', '#a9714b', 16],
  upgrade_title: ['恭喜晋级', '#e8604f', 60],
  cross_upgrade_title: ['恭喜跨级晋升', '#e8604f', 76],
  downgrade_title: ['薪级下降', '#8c98a8', 60],
  up_price: ['↑', '#fd615b', 16],
  down_price: ['↓', '#30c790', 16],
  pk_vs_new: ['VS', '#fd615b', 24],
  pk_win: ['胜利', '#fd615b', 32],
  pk_defeat: ['失败', '#8c98a8', 32],
  pk_dogfall: ['平局', '#3072f6', 32],
  pk_wintext: ['胜', '#fd615b', 24],
  pk_defeattext: ['负', '#8c98a8', 24],
  pk_dogfalltext: ['平', '#3072f6', 24],
};
/**
 * The image has no size of its own, only a viewBox 16 units high, so it scales to the box it is
 * shown in. The width has to suit the text, since nothing measures or wraps it: 新品 gets 35 units,
 * a single character 16 to 24.
 */
const label = (text: string, color: string, width: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 16"><rect width="${width}" height="16" rx="4" fill="${color}"/><text x="50%" y="12" font-size="10" text-anchor="middle" fill="#ffffff">${text}</text></svg>`;

/** Frames what a guide tells about, above or below its text, on a page as wide as a small phone. */
const guide = (text: string, framed: number, isAbove: boolean) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="${framed + 60}" fill="none" stroke="#ffffff" stroke-width="2"><rect x="8" y="${isAbove ? 1 : 59}" width="359" height="${framed - 2}" rx="6" stroke-dasharray="6 4"/><text x="50%" y="${isAbove ? framed + 38 : 32}" font-size="16" text-anchor="middle" fill="#ffffff" stroke="none">${text}</text></svg>`;
/**
 * These keys are common words, so they count only for paths with icon/guide/ in them. For level,
 * 44 framed units give a height of 104, a frame from 1 to 43 and the text at 82; for module, with
 * the text on top, it stands at 32 and the frame runs from 59 to 101.
 */
const guides: Record<string, string | undefined> = {
  level: guide('商户的会员等级和成长值在这里', 44, true),
  info: guide('点击即可完善商户的基础信息', 84, true),
  module: guide('点击切换需求、优惠、订单和服务', 44, false),
  bottom_module: guide('常用功能和拜访入口在这里', 56, false),
};

/** Below a card that it reaches a little beyond. */
const shadow =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" preserveAspectRatio="none"><rect x="1" y="1" width="98" height="98" rx="3" opacity=".12"/></svg>';

/** The rounded lower edge of a coloured ground. */
const arc =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 8" preserveAspectRatio="none"><path d="M0 0Q187.5 16 375 0V8H0z" fill="#f5f5f5"/></svg>';

/** A picture that invites to something. */
const poster = (width: number, height: number, text: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><path fill="#30c790" d="M0 0h${width}v${height}H0z"/><text x="50%" y="50%" dy=".35em" fill="#ffffff" font-size="${height > 200 ? 30 : 24}" text-anchor="middle">${text}</text></svg>`;

/** An icon that fills its image. */
const large = (icon: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256" color="${color}">${icons.icons[icon].body}</svg>`;

/** Stands at the right of a dark page. */
const radar =
  '<svg xmlns="http://www.w3.org/2000/svg" width="380" height="200" fill="none" stroke="#8ea2ff" opacity=".6"><path fill="#8ea2ff" fill-opacity=".3" stroke="none" d="M270 100V20a80 80 0 0 1 69 40z"/><circle cx="270" cy="100" r="80"/><circle cx="270" cy="100" r="54"/><circle cx="270" cy="100" r="28"/><path d="M182 100h176M270 12v176"/></svg>';

/** As large as phones show them. */
const posters: Record<string, string | undefined> = {
  poster: poster(300, 380, '春季新品上市'),
  campaign: poster(351, 90, '周年庆 全场满减'),
  banner: poster(343, 75, '周年庆 全场满减'),
  icon_rank_up_red: large('arrow-fat-up-fill', '#fd615b'),
  icon_rank_down_blue: large('arrow-fat-down-fill', '#3072f6'),
  upgrade_bg_sun: large('sun-fill', '#ffd15c'),
  driver_card_bg: large('truck-duotone', '#dfe9fc'),
  icon_message_daiban: large('clipboard-text-fill', '#3072f6'),
  icon_message_tongzhi: large('bell-fill', '#ff9600'),
  icon_message_gonggao: large('megaphone-fill', '#30c790'),
  pending_message: large('clipboard-text-fill', '#3072f6'),
  notice: large('bell-fill', '#ff9600'),
  announcement: large('megaphone-fill', '#30c790'),
  all_review: large('clipboard-text-fill', '#3072f6'),
  icon_readMark: large('circle-fill', '#fd615b'),
  icon_im_chatBack: large('circle-fill', '#3072f6'),
  rank_bg: large('trophy-duotone', '#f3c969'),
  icon_stars: large('sparkle-fill', '#ffd15c'),
  icon_first_1: large('circle-bold', '#ffd15c'),
  icon_second_2: large('circle-bold', '#d5dae3'),
  icon_third_3: large('circle-bold', '#e6c3a0'),
  match_first: large('medal-fill', '#f0b429'),
  match_second: large('medal-fill', '#a9b4c4'),
  match_third: large('medal-fill', '#c98a5c'),
  radar,
  BJG_top_icon: poster(375, 160, '购物节 全场满减'),
  meeting_place_BJG_entry: poster(323, 100, '保价购 买贵退差价'),
  BJG_operator_guidance: poster(375, 5378, '保价购分三步：选购、下单、退差价'),
  icon_newyear_header: poster(375, 245, '春节不打烊'),
  bba110: poster(204, 320, '110花粉'),
  bba_pollen: poster(102, 52, '花粉'),
  bank_com_logo: large('bank-fill', '#ffffff'),
  icon_recommend: large('thumbs-up-fill', '#ff9600'),
  icon_dec: large('info', '#999999'),
  sort_desc: large('sort-descending', '#3072f6'),
  sort_asc: large('sort-ascending', '#3072f6'),
  filter_open_status: large('caret-up-fill', '#3072f6'),
  filter_close_status: large('caret-down-fill', '#999999'),
  icon_scoreExplain: poster(375, 2314, '积分怎样获得、怎样扣除'),
};

/** A place on a map, as narrow as its image. */
const mapPin = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="36 12 184 232" color="${color}">${icons.icons['map-pin-fill'].body}</svg>`;

/** A driver's way through a town. */
const wayOnMap =
  '<svg xmlns="http://www.w3.org/2000/svg" width="340" height="100" viewBox="0 0 340 100" fill="none"><path fill="#e9f2ea" d="M0 0h340v100H0z"/><path stroke="#fff" stroke-width="8" d="M0 30h340M0 78h340M60 0v100M170 0v100M270 0v100"/><path stroke="#3072f6" stroke-width="4" d="M24 78h146V30h100"/><circle cx="24" cy="78" r="6" fill="#30c790"/><circle cx="270" cy="30" r="6" fill="#fd615b"/></svg>';

/**
 * True for a name below tabbar/ with no unselect after it: tabbar/home matches,
 * tabbar/home_unselected does not.
 */
const isChosenTab = /tabbar\/(?!.*unselect)/;

/** Small arrows fill their images; the other drawings have a margin. */
const isNarrow = /icon\/new\/.*arrow|grey_arrow$/;
/**
 * Matches just four endings: icon_up, icon_down, icon_store_up and icon_store_down. The $ keeps
 * out longer names such as icon_upgrade, and works because the extension is already gone.
 */
const isFlat = /icon\/icon_(store_)?(up|down)$/;

/**
 * Chooses size and crop together, as both must keep the same proportions. Icons are drawn on a
 * grid of 256 by 256, and the crops cut away the empty border around a caret.
 */
function frameOf(name: string) {
  // The crop of 112 by 192 is shown at half its size, so an arrow appears larger than in the
  // square frame, where the scale is 96 / 256 = .375.
  if (isNarrow.test(name)) return 'width="56" height="96" viewBox="72 32 112 192"';
  if (isFlat.test(name)) return 'width="96" height="56" viewBox="32 72 192 112"';
  // Also the result for an empty name, which is what document passes on when its caller gives
  // none.
  return 'width="96" height="96" viewBox="0 0 256 256"';
}

/**
 * Wraps a drawing in an svg, with a background under it that stays transparent unless a colour is
 * given. The body must use the 256 grid. Inside this module the name hides the browser's global
 * document.
 */
function document(body: string, color: string, background = 'none', name = '') {
  const frame = frameOf(name);
  return `<svg xmlns="http://www.w3.org/2000/svg" ${frame} color="${color}"><path fill="${background}" d="M0 0h256v256H0z"/>${body}</svg>`;
}

/** Two colours that meet in the middle. */
const halves: Record<string, [left: string, right: string] | undefined> = {
  pk_progress_line2: ['#ffb84d', '#3fc8e8'],
  my_progress2: ['#ffb84d', '#2c3c96'],
  other_progress2: ['#3fc8e8', '#2c3c96'],
};
/**
 * The viewBox is two units wide and stretched without regard to proportions, so the colours meet
 * at half the width of any box.
 */
const twoHalves = (left: string, right: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 1" preserveAspectRatio="none"><path fill="${left}" d="M0 0h1v1H0z"/><path fill="${right}" d="M1 0h1v1H1z"/></svg>`;

/** A plain colour that fills its image, whatever the proportions. */
const ground = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1" preserveAspectRatio="none"><path fill="${color}" d="M0 0h1v1H0z"/></svg>`;

/**
 * Shrinks an icon to 256 * .625 = 160 units and moves it by 48, which leaves 48 on each side and
 * keeps it centred. An unknown icon gives an empty group instead of an error, so callers may pass
 * a name they have not checked.
 */
const smaller = (icon: string) =>
  `<g transform="translate(48 48) scale(.625)">${icons.icons[icon]?.body ?? ''}</g>`;

/** Stands on whatever lies below. */
const roundButton = (icon: string, color: string) =>
  document(`<circle cx="128" cy="128" r="128" fill="#ffffff"/>${smaller(icon)}`, color);

/**
 * Looks for the first entry of the table that is among the words, so the order of the table
 * decides and not the order in the name. For team_up the result is that of team, as it stands
 * above up. Words must match whole: upload does not count as up. Without a match the result is
 * undefined, which callers replace with ??.
 */
function found<Value>(table: Record<string, Value>, words: string[]) {
  return Object.entries(table).find(([word]) => words.includes(word))?.[1];
}

/** Draws a static image from what its name tells, or a quiet placeholder. */
export function drawImage(path: string) {
  const name = path.replace(/(@\dx)?\.\w+$/, '');
  // Without a slash lastIndexOf gives -1, so the slice starts at 0 and takes the whole name.
  const file = name.slice(name.lastIndexOf('/') + 1);
  // The folder is checked as well, so a file elsewhere with the same name goes on to the other
  // rules.
  if (name.includes('summary/') && summaryImages[file]) return summaryImages[file];
  // Gets the name with its folders, not just the file.
  const ofStory = storyImage(name);
  if (ofStory) return ofStory;
  // Has to come before the words are split, because the word bg would turn this shadow into a
  // plain ground.
  if (name.endsWith('bg_shadow')) return shadow;
  if (name.endsWith('arc_shape')) return arc;
  // Exact names win over words. A file named banner gets its poster here, while one named
  // top_banner goes on and ends as a plain colour; notice gets a bell instead of the megaphone of
  // its pictogram.
  if (posters[file]) return posters[file];
  // The word deliver alone would give a truck, so this one path is caught earlier.
  if (name.endsWith('icon/deliver')) return wayOnMap;
  if (name.includes('img_point')) {
    // Keeps the colours that the name ends with and takes the first. img_point_green gives green;
    // a bare img_point leaves the list empty, and the default makes the pin red.
    const [color = 'red'] = (['gray', 'green', 'blue'] as const).filter(each => name.endsWith(each));
    return mapPin(colors[color]);
  }
  // The file name is taken as the name of an icon, so goods/carrot shows carrot-duotone. If the
  // set has no such icon, smaller returns nothing to draw and only the pale ground remains.
  if (name.includes('goods/')) return document(smaller(`${file}-duotone`), '#c77b30', '#fdf3e7');

  if (name.includes('icon/guide/') && guides[file]) return guides[file];
  // Must stay above the words: icon_coupon_new would otherwise become a ticket and lose its text.
  if (labels[file]) return label(...labels[file]);
  // Gives a listed image its own colour before the general rule for bg below can apply;
  // icon_coupon_bg is pale, not the grey blue of unlisted grounds.
  if (grounds[file]) return ground(grounds[file]);
  if (halves[file]) return twoHalves(...halves[file]);

  // Splits at capitals and at whatever is not a letter: icon_store_searchBtn becomes search and
  // btn. Without the first replacement the word store would beat entries further down, so
  // icon_store_address would show a shop instead of a pin. A name that ends in a digit leaves an
  // empty last word, which matches no entry.
  const words = file
    // On the merchant's page everything is named after the store.
    .replace('icon_store_', '')
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .toLowerCase()
    .split(/[^a-z]+/);
  // Texts stand on these.
  if (words.includes('bg') || words.includes('banner')) return ground('#8fa3b8');
  // Looks at name and not at words, as these have lost their capitals and digits. It matches
  // level/P1 as well as level/mine_M3.
  if (/level\/(mine_)?[PM]\d/.test(name)) return ground('#8a6d3b');
  // Stands before the pictograms because empty means a package there. Only the second word can
  // make the star grey: star_empty is grey, star and icon_star are yellow.
  if (words[0] === 'star' || words.at(-1) === 'star')
    return document(icons.icons['star-fill'].body, words[1] === 'empty' ? colors.gray : colors.yellow);
  // The pictogram of collect is a star in outline; this one file gets a filled red one.
  if (file === 'collect_s') return document(icons.icons['star-fill'].body, colors.failure);
  // If no pictogram fits, a word that is itself the name of an icon will do, so icon_gift finds
  // gift. The word image is left out because it says nothing about the content; such names go to
  // the placeholder.
  const icon = found(pictograms, words) ?? words.find(word => word !== 'image' && word in icons.icons);
  if (!icon) return document(smaller('image'), '#c8ccd2', '#f2f3f5');
  // The colour for a name without a colour word. White comes first, so an icon on a dark place
  // stays visible even if the tab rule matches too.
  const own = onDark.test(name) ? colors.white : isChosenTab.test(name) ? colors.blue : '#595959';
  // A colour word in the name beats the place where the icon stands.
  const color = found(colors, words) ?? own;
  // Returns the square frame in any case, since roundButton passes no name to document.
  if (words.includes('btn')) return roundButton(icon, color);
  // The one call that hands over the name, and so the only one that can give a narrow or flat
  // frame. The body is read without a check here, unlike in smaller, so each value in pictograms
  // must be an icon of the set; a misspelt one throws.
  return document(icons.icons[icon].body, color, 'none', name);
}
