import config from '#config';
import { staticVersion } from '../../package.json';
import { pixelRatio } from './screen';

export const STATIC_IMG_PREFIX = `${config.IMG_PREFIX}/${staticVersion}/`;
const density = pixelRatio >= 3 ? '@3x' : '@2x';

/** The address of a static image; most of them exist in two densities. */
export const imgUrl = (name: string, hasDensities = true, extension = 'png') =>
  `${STATIC_IMG_PREFIX}${name}${hasDensities ? density : ''}.${extension}`;
