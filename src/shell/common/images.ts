import { pixelRatio } from '#/platform/screen';

const density = pixelRatio >= 3 ? '@3x' : '@2x';

/** An app's way from the name of a static image to its address; most images exist in two densities. */
export const imagesAt =
  (prefix: string) =>
  (name: string, hasDensities = true, extension = 'png') =>
    `${prefix}${name}${hasDensities ? density : ''}.${extension}`;
