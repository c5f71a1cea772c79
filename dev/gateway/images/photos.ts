import { merchantOf } from '#dev/samples/merchants';
import { svg } from './svg';

const square = (body: string) => svg(400, 400, body);

const repeated = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

const names = ['老张川菜', '小渔村火锅', '兰州拉面', '湘味小馆', '粤式早茶', '东北饺子馆'];
const walls = ['#c0483c', '#2f7d6b', '#3f6db0', '#b5782c', '#7a5499', '#4c7a34'];
const dishes = ['鱼香肉丝 32', '宫保鸡丁 36', '麻婆豆腐 22', '清炒时蔬 18', '水煮牛肉 58', '酸辣汤 16'];

/** A shop in its street: awning, sign, window and door. */
const front = (look: number, name = names[look]) =>
  square(
    `<path fill="#cfe0ee" d="M0 0h400v400H0z"/><path fill="#e8ddd0" d="M30 40h340v320H30z"/><path fill="#9aa0a6" d="M0 350h400v50H0z"/>
<rect x="50" y="70" width="300" height="64" rx="4" fill="${walls[look]}"/><text x="200" y="114" font-size="${Math.min(34, 280 / name.length)}" font-weight="bold" text-anchor="middle" fill="#fff6d8">${name}</text>
${repeated(10, stripe => `<path fill="${stripe % 2 ? '#ffffff' : walls[look]}" d="M${50 + stripe * 30} 146h30v34a15 12 0 0 1-30 0z"/>`)}
<path fill="#5c7f93" d="M62 208h160v104H62z"/><path fill="#8fb3c6" d="M62 208h90l-60 104H62z"/><path fill="#5b4030" d="M252 208h84v142h-84z"/><path fill="#8fb3c6" d="M264 222h60v74h-60z"/><circle cx="262" cy="312" r="5" fill="#e6c35c"/>`,
  );

/** A printed menu on a table. */
const menu = (look: number) =>
  square(
    `<path fill="#b98d62" d="M0 0h400v400H0z"/><path stroke="#a87d54" stroke-width="3" d="M0 100h400M0 210h400M0 320h400"/><g transform="rotate(-4 200 200)"><path fill="#fffaf0" d="M70 30h260v340H70z"/><path fill="${walls[look]}" d="M70 30h260v62H70z"/><text x="200" y="72" font-size="28" text-anchor="middle" fill="#ffffff">${names[look]}</text>
${dishes.map((dish, line) => `<text x="96" y="${130 + line * 40}" font-size="22" fill="#4a4038">${dish.split(' ')[0]}</text><text x="304" y="${130 + line * 40}" font-size="22" text-anchor="end" fill="#c0483c">¥${dish.split(' ')[1]}</text>`).join('')}</g>`,
  );

const cook = (x: number, apron: string) =>
  `<path fill="${apron}" d="M${x - 46} 300v-66a46 46 0 0 1 92 0v66z"/><circle cx="${x}" cy="150" r="34" fill="#f0c8a0"/><path fill="#ffffff" d="M${x - 32} 134v-30a20 20 0 0 1 16-32 24 24 0 0 1 32 0 20 20 0 0 1 16 32v30z"/><circle cx="${x - 12}" cy="152" r="3"/><circle cx="${x + 12}" cy="152" r="3"/><path fill="none" stroke="#8a5a3c" stroke-width="3" d="M${x - 10} 166q10 8 20 0"/>`;

/** The owner and his cook behind the stove. */
const kitchen = (look: number) =>
  square(
    `<path fill="#dfe6e4" d="M0 0h400v400H0z"/><path stroke="#c6d0cd" stroke-width="2" d="M0 60h400M0 120h400M0 180h400M0 240h400M80 0v300M160 0v300M240 0v300M320 0v300"/>${cook(130, '#ffffff')}${cook(270, walls[look])}<path fill="#8c959c" d="M0 292h400v108H0z"/><path fill="#b4bcc2" d="M0 292h400v14H0z"/><path fill="#3c4248" d="M60 262h110l-14 36H74zM230 270h110v28H230z"/><path fill="none" stroke="#ffffff" stroke-width="5" stroke-linecap="round" opacity=".8" d="M96 250q-10-16 0-30t0-28M132 250q-10-16 0-30t0-28"/>`,
  );

const scenes = { store: front, list: menu, people: kitchen };

const avatarSkins = ['#f3c9a5', '#e8b48a', '#f6d5b8'];
const avatar = (index: number) =>
  square(
    `<path fill="${walls[index]}" opacity=".35" d="M0 0h400v400H0z"/><path fill="${walls[index]}" d="M70 400v-30a130 110 0 0 1 260 0v30z"/><circle cx="200" cy="180" r="84" fill="${avatarSkins[index % 3]}"/><path fill="#3a2c26" d="${index % 2 ? 'M108 190a92 92 0 0 1 184 0v70h-24v-90H132v90h-24z' : 'M114 170a86 86 0 0 1 172 0q-60-40-172 0z'}"/><circle cx="170" cy="190" r="8"/><circle cx="230" cy="190" r="8"/><path fill="none" stroke="#8a4b3c" stroke-width="7" stroke-linecap="round" d="M172 222q28 22 56 0"/>`,
  );

const blurred = (photo: string) =>
  photo
    .replace(
      '<path',
      '<filter id="slur"><feGaussianBlur stdDeviation="9"/></filter><g filter="url(#slur)"><path',
    )
    .replace('</svg>', '</g></svg>');

/** How shop fronts and menus are to be photographed, and how not; and the driver himself. */
const examples: Record<string, string | undefined> = {
  icon_profile: avatar(1),
  img_shopex_normal: front(0),
  img_shopex_missing: front(0).replace('viewBox="0 0 400 400"', 'viewBox="220 160 180 180"'),
  img_shopex_slur: blurred(front(0)),
  icon_brannock_nomal: menu(0),
  icon_brannock_lean: menu(0).replace('rotate(-4 200 200)', 'translate(90 60) rotate(24 200 200)'),
  icon_brannock_vague: blurred(menu(0)),
  icon_brannock_high: menu(0).replace(
    '</svg>',
    '<radialGradient id="flash"><stop offset=".35" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><circle cx="210" cy="190" r="170" fill="url(#flash)"/></svg>',
  ),
};

/** What salespeople and drivers have photographed: "store_800100" shows that merchant's front. */
export function photo(file: string) {
  if (examples[file]) return examples[file];
  if (file.startsWith('avatar_')) return avatar(Number(file.at(-1)) % walls.length);
  const [, scene, id] = /^(store|list|people)_(\d+)$/.exec(file) ?? [];
  // The branch in brackets wouldn't fit above the door.
  const sign = merchantOf(id)?.name.replace(/（.*/, '');
  return scene && scenes[scene as keyof typeof scenes](Number(id) % names.length, sign);
}
