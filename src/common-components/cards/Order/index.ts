export { CommonImg, type CommonImgProps } from './CommonImg';
export { ManageInfo as OrderManageInfo, type ManageInfoProps } from './ManageInfo';
