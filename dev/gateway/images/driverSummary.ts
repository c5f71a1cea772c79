import { icon, svg } from './svg';

const background = (width: number, height: number, color: string) =>
  svg(
    width,
    height,
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="${color}"/></linearGradient><path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>`,
  );

const words = (width: number, height: number, text: string, color: string, fill = 'none') =>
  svg(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/><text x="50%" y="50%" text-anchor="middle" dominant-baseline="central" font-family="sans-serif" font-size="${height > 20 ? 18 : 12}" fill="${color}">${text}</text>`,
  );

const rays = Array.from(
  { length: 12 },
  (_, ray) =>
    `<path fill="#ffd666" opacity=".5" d="M127 127 112 4h30z" transform="rotate(${ray * 30} 127 127)"/>`,
);
const skies = ['#b7eb8f', '#d9f7be', '#b5f5ec', '#ffe7ba', '#ffd8bf', '#d6e4ff', '#fff1b8'];
const medals = ['#d04d2e', '#3a8c22', '#4876c6', '#c94a40', '#c77316', '#8a5cca'];

/** The pictures of the drivers' annual report, by their names. */
export const summaryImages: Record<string, string> = {
  page_10: background(414, 812, skies[0]),
  ...Object.fromEntries(skies.slice(1).map((sky, page) => [`page_${page + 2}`, background(414, 812, sky)])),
  ...Object.fromEntries(medals.map((color, level) => [`level_${level + 1}`, icon('medal-duotone', color)])),
  page_1_button_bg: words(221, 154, '', '', '#0daf52'),
  page_1_button: words(221, 154, '开启我的这一年', '#fff'),
  page_7_bg_light: svg(254, 254, rays.join('')),
  page_7_button: words(235, 44, '分享给好友', '#fff', '#0daf52'),
  page_7_review: words(55, 15, '再看一遍', '#595959'),
  ribbon_1_gif: svg(375, 254, ''),
  ribbon_png: svg(375, 254, ''),
  share_bg: background(375, 668, skies[6]),
  share_logo: words(55, 21, 'Fenmarl', '#0daf52'),
  next_arrow: svg(33, 19, '<path fill="none" stroke="#0daf52" stroke-width="4" d="m3 3 13.5 12L30 3"/>'),
  musie_open: icon('music-notes-fill', '#0daf52'),
  music_close: icon('music-notes', '#8c8c8c'),
};
