import { imageURL } from '#/platform/images';

/** The addresses of pictures whose names stand in one text, with "|" between them. */
export const picturesOf = (names = '') => names.split('|').filter(Boolean).map(imageURL);
