export { ContactAddress, type ContactAddressProps, DeliverAddress, SearchAddress } from './contacts';
export { type MerchantListInfo, NES, STORE_STATUS, type StoreLocation } from './records';
export { StoreListCard, type StoreListCardProps } from './StoreListCard';
export { tagExplanations } from './storeTags';
export { CornerTag, type CornerTagProps, MulTags, type MulTagsProps, Tags } from './tags';
