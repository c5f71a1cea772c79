/*
 * Answers the path of a static image with a drawing, mostly SVG put together here from shapes,
 * colours and Phosphor icons. drawImage asks the sources in a fixed order: whole pictures from the
 * neighbouring modules, then exact file names, then single words of the name. The first result is
 * returned, so moving a check changes which names it can still reach. The tables of words, colours
 * and grounds are imported, while frames and small shapes are made here.
 */
import { icons } from '@iconify-json/ph';
import { summaryImages } from './driverSummary';
import { grounds, labels } from './grounds';
import { photo } from './photos';
import { pictures } from './pictures';
import { storyImage } from './stories';
import { homeTab } from './tabs';
import { colors, onDark, pictograms } from './words';

/**
 * Text is neither measured nor wrapped, so a longer one needs a larger width in its table entry.
 */
const label = (text: string, color: string, width: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 16"><rect width="${width}" height="16" rx="4" fill="${color}"/><text x="50%" y="12" font-size="10" text-anchor="middle" fill="#ffffff">${text}</text></svg>`;

/** Frames what a guide tells about, above or below its text, on a page as wide as a small phone. */
const guide = (text: string, framed: number, isAbove: boolean) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="${framed + 60}" fill="none" stroke="#ffffff" stroke-width="2"><rect x="8" y="${isAbove ? 1 : 59}" width="359" height="${framed - 2}" rx="6" stroke-dasharray="6 4"/><text x="50%" y="${isAbove ? framed + 38 : 32}" font-size="16" text-anchor="middle" fill="#ffffff" stroke="none">${text}</text></svg>`;
/**
 * Looked up only for paths that contain icon/guide/, as names like info and module are too common
 * to claim everywhere.
 */
const guides: Record<string, string | undefined> = {
  level: guide('商户的会员等级和成长值在这里', 44, true),
  info: guide('点击即可完善商户的基础信息', 84, true),
  module: guide('点击切换需求、优惠、订单和服务', 44, false),
  bottom_module: guide('常用功能和拜访入口在这里', 56, false),
};

/** Below a card that it reaches a little beyond. */
const shadow =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" preserveAspectRatio="none"><filter id="soft"><feGaussianBlur stdDeviation="1.5"/></filter><rect x="4" y="4" width="92" height="92" rx="3" opacity=".14" filter="url(#soft)"/></svg>';

/** From one town to another. */
const longArrow =
  '<svg xmlns="http://www.w3.org/2000/svg" width="160" height="16" fill="none" stroke="#0daf52" stroke-width="2"><path d="M0 10h156L146 3"/></svg>';

/** The rounded lower edge of a coloured ground. */
const arc =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 8" preserveAspectRatio="none"><path d="M0 0Q187.5 16 375 0V8H0z" fill="#f5f5f5"/></svg>';

/** A place on a map, as narrow as its image, with room for a number. */
const mapPin = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="36 12 184 232"><path fill="${color}" d="M128 16a88 88 0 0 0-88 88c0 75 80 132 84 135a8 8 0 0 0 8 0c4-3 84-60 84-135a88 88 0 0 0-88-88"/><circle cx="128" cy="104" r="62" fill="#ffffff"/></svg>`;

/** A driver's way through a town. */
const wayOnMap =
  '<svg xmlns="http://www.w3.org/2000/svg" width="340" height="100" viewBox="0 0 340 100" fill="none"><path fill="#e9f2ea" d="M0 0h340v100H0z"/><path stroke="#fff" stroke-width="8" d="M0 30h340M0 78h340M60 0v100M170 0v100M270 0v100"/><path stroke="#3072f6" stroke-width="4" d="M24 78h146V30h100"/><circle cx="24" cy="78" r="6" fill="#30c790"/><circle cx="270" cy="30" r="6" fill="#fd615b"/></svg>';

/** Small arrows fill their images; the other drawings have a margin. */
const isNarrow = /icon\/new\/.*arrow|(grey_arrow|back_white)$/;
/**
 * Anchored at the end, so it relies on a name that has already lost its extension.
 */
const isFlat = /icon\/icon_(store_)?(up|down)$/;

/**
 * Both crops keep the proportions of their size, 112 by 192 for 56 by 96, so arrows are not
 * distorted.
 */
function frameOf(name: string) {
  if (isNarrow.test(name)) return 'width="56" height="96" viewBox="72 32 112 192"';
  if (isFlat.test(name)) return 'width="96" height="56" viewBox="32 72 192 112"';
  return 'width="96" height="96" viewBox="0 0 256 256"';
}

/**
 * Leave name out for drawings that need the whole 256 grid, such as round buttons; only a given
 * name can lead to a crop.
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
const twoHalves = (left: string, right: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 1" preserveAspectRatio="none"><path fill="${left}" d="M0 0h1v1H0z"/><path fill="${right}" d="M1 0h1v1H1z"/></svg>`;

/** A plain colour that fills its image, whatever the proportions. */
const ground = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1" preserveAspectRatio="none"><path fill="${color}" d="M0 0h1v1H0z"/></svg>`;

/** The same with nothing within its edge. */
const outline = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1" preserveAspectRatio="none"><path fill="none" stroke="${color}" stroke-width="2" vector-effect="non-scaling-stroke" d="M0 0h1v1H0z"/></svg>`;

/**
 * Scaled to 160 units and moved by 48, the icon stays in the middle of the grid. A missing icon
 * leaves the group empty rather than throwing.
 */
const smaller = (icon: string) =>
  `<g transform="translate(48 48) scale(.625)">${icons.icons[icon]?.body ?? ''}</g>`;

/** Stands on whatever lies below. */
const roundButton = (icon: string, color: string) =>
  document(`<circle cx="128" cy="128" r="128" fill="#ffffff"/>${smaller(icon)}`, color);

/**
 * The order of the table settles a tie between several words of a name; the order within the name
 * has no effect.
 */
function found<Value>(table: Record<string, Value>, words: string[]) {
  return Object.entries(table).find(([word]) => words.includes(word))?.[1];
}

/** Draws a static image from what its name tells, or a quiet placeholder. */
export function drawImage(path: string) {
  const name = path.replace(/(@\dx)?\.\w+$/, '');
  const file = name.slice(name.lastIndexOf('/') + 1);
  if (name.includes('summary/') && summaryImages[file]) return summaryImages[file];
  // The first source that returns something other than null or undefined wins. Stories see the
  // folders too; tabs and photos see only the file, so their names count in every folder.
  const whole = storyImage(name) ?? homeTab(file) ?? photo(file);
  if (whole) return whole;
  // Kept above the rule for the word bg, which would make this a plain ground.
  if (name.endsWith('bg_shadow')) return shadow;
  if (name.endsWith('arc_shape')) return arc;
  if (name.endsWith('common/icon_route')) return longArrow;
  // One picture serves each size of an icon.
  const picture = pictures[file.replace(/^icon_(weixin_\w+?)2?$/, '$1')];
  // The key above loses icon_ and a final 2 for weixin names only: icon_weixin_share2 and
  // icon_weixin_share both look for weixin_share, and other files keep their full name.
  if (picture) return picture;
  if (name.endsWith('icon/deliver')) return wayOnMap;
  if (name.includes('img_point')) {
    // An empty list, when the name ends with none of the three, falls back to red.
    const [color = 'red'] = (['gray', 'green', 'blue'] as const).filter(each => name.endsWith(each));
    return mapPin(colors[color]);
  }
  if (name.includes('goods/')) return document(smaller(`${file}-duotone`), '#c77b30', '#fdf3e7');

  if (name.includes('icon/guide/') && guides[file]) return guides[file];
  if (labels[file]) return label(...labels[file]);
  if (grounds[file]) return ground(grounds[file]);
  // Comes after grounds, so an entry with this name there would win.
  if (file === 'icon_coupon_empty') return outline('#fd615b');
  if (halves[file]) return twoHalves(...halves[file]);

  const words = file
    // On the merchant's page everything is named after the store.
    .replace('icon_store_', '')
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .toLowerCase()
    .split(/[^a-z]+/);
  // Texts stand on these.
  if (words.includes('bg') || words.includes('banner')) return ground('#8fa3b8');
  if (/level\/(mine_)?[PM]\d/.test(name)) return ground('#8a6d3b');
  // Tested on the path, before the words could choose a medal and its colour by the general rules.
  if (/level\/mini_/.test(name)) return document(icons.icons['medal-fill'].body, '#f0b429');
  if (/level\/congratulate_/.test(name)) return document(icons.icons['medal-fill'].body, '#d9542b');
  if (words[0] === 'star' || words.at(-1) === 'star') {
    // The second word empty comes first; otherwise a colour in the name counts, as in star_red,
    // and yellow is the last resort.
    const color = words[1] === 'empty' ? colors.gray : found(colors, words);
    return document(icons.icons['star-fill'].body, color ?? colors.yellow);
  }
  if (file === 'collect_s') return document(icons.icons['star-fill'].body, colors.failure);
  // A file with a hyphen that is exactly an icon's name is used whole: map-pin stays one icon
  // instead of being split into map and pin. Names without a hyphen always go through the
  // pictograms first.
  const icon =
    file.includes('-') && file in icons.icons
      ? file
      : (found(pictograms, words) ?? words.find(word => word !== 'image' && word in icons.icons));
  // Past this point icon is set, but a pictogram's value is not checked against the set; the last
  // line throws if it is not an icon there.
  if (!icon) return document(smaller('image'), '#c8ccd2', '#f2f3f5');
  const own = onDark.test(name) ? colors.white : '#595959';
  // A colour word wins over the white meant for dark places.
  const color = found(colors, words) ?? own;
  if (words.includes('btn')) return roundButton(icon, color);
  return document(icons.icons[icon].body, color, 'none', name);
}
