import { imgUrl } from '#/platform/images';

/** A picture of the half-year story, which has a place of its own. */
export const picture = (name: string, extension = 'png') => ({
  uri: imgUrl(`halfYear/${name}`, false, extension),
});
