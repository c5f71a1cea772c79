export { CommonImg, type CommonImgProps } from './CommonImg';
export { CommonTags, type CommonTagsProps, type OrderTags } from './CommonTags';
export { HumpPrice, type HumpPriceProps } from './HumpPrice';
export type { OrderItemData } from './Item';
export { ManageInfo as OrderManageInfo, type ManageInfoProps } from './ManageInfo';
export { Order, type OrderAmount, type OrderCardData, type OrderProps } from './Order';
export {
  OrderDetail,
  type OrderDetailCard,
  type OrderDetailGroup,
  type OrderDetailProps,
  type OrderDetailRow,
} from './OrderDetail';
export {
  OrderGood,
  type OrderGoodData,
  type OrderGoodProps,
  type OrderGoodStatus,
  type PriceLine,
} from './OrderGood';
