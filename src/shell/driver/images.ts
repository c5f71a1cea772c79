export { imgUrl } from '#/platform/images';
