import { Platform } from 'react-native';
import config from '#config';
import { staticVersion } from '../../package.json';
import { pixelRatio } from './screen';

export const STATIC_IMG_PREFIX = `${config.IMG_PREFIX}/${staticVersion}/`;
const density = pixelRatio >= 3 ? '@3x' : '@2x';

/** The address of a static image; most of them exist in two densities. */
export const imgUrl = (name: string, hasDensities = true, extension = 'png') =>
  `${STATIC_IMG_PREFIX}${name}${hasDensities ? density : ''}.${extension}`;

const STORE = `${config.OSS.url}/`;

/** The address of a picture that someone has uploaded, by its name in the picture store; empty without a name. */
export const imageURL = (name = '') =>
  name === '' || name.startsWith('http') || name.startsWith(STORE) ? name : STORE + name;

/** The name of a picture in the store, by its address there. */
export const imageName = (address: string) =>
  address.startsWith(STORE) ? address.slice(STORE.length) : address;

/**
 * Long pictures are texts. Android makes them so small that nobody can read them before it draws them; left as they are,
 * versions before 9 can't draw them at all.
 */
export const RESIZE_METHOD = Number(Platform.Version) >= 28 ? 'none' : 'auto';

/** The address under which the picture store gives a picture in this size, in layout units. */
export function resizeImageUrl(address: string, width = 0, height = 0) {
  if (address.indexOf('oss') <= 0) return address;
  const [w, h] = [width, height].map(side => Math.floor(side * pixelRatio));
  const size = w || h ? `/resize,m_fixed,w_${w},h_${h}` : '';
  const format = Platform.OS === 'ios' ? '' : '/format,webp';
  return `${address.split('?')[0]}?x-oss-process=image${size}${format}`;
}
