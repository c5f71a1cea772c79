export { CouponTag, CouponTags } from './CouponTags';
export { FoldTags, type FoldTagsProps } from './FoldTags';
export { Good, type GoodCardData, type GoodProps } from './Good';
export { GoodBehavior } from './GoodBehavior';
export { GoodPrice, type PriceRecord } from './GoodPrice';
export { type GoodTileData, GoodVertical } from './GoodVertical';
