export { CommonGood, type CommonGoodProps, Saleitems, type SaleitemsProps } from './GoodCards';
export { AfterSaleGoodsItem, GoodItems, type GoodItemsProps, REPLENISH_STATE_STYLE } from './GoodItems';
export type { GoodsLine, ReplenishInfo, SaleUnit } from './goodsLine';
export { ORDER_STATUS, OrderItem, type OrderItemProps, type SalesOrder } from './OrderItem';
export { StoreInfo, type StoreInfoProps } from './StoreInfo';
