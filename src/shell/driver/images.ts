import { imagesAt } from '#/shell/common/images';
import { STATIC_IMG_PREFIX } from './environment';

export const imgUrl = imagesAt(STATIC_IMG_PREFIX);
