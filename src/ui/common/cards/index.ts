import * as storeFields from './storeFields';

export * from './AfterSale';
export * from './BasicLink';
export { BottomButtons } from './BottomButtons';
export * from './DateChoseGradual';
export * from './DeliverCard';
export { DGridButtons, type DGridButtonsProps, type GridButton } from './DGridButtons';
export * from './DistributionCard';
export * from './DropMsg';
export * from './GMVRankCard';
export * from './Good';
export * from './InnovationStore';
export * from './KnowledgeItem';
export * from './Order';
export * from './Profit';
export * from './SalesOrder';
export * from './Store';
export * from './StoreCardItem';
export {
  ContactAddress,
  CornerTag,
  DeliverAddress,
  type MerchantListInfo,
  MulTags,
  NES,
  SearchAddress,
  STORE_STATUS,
  StoreListCard,
  Tags as NesTags,
} from './StoreListCard';
export { RoleTag } from './storeFields';
export * from './storeQuotas';
export * from './TargetSwiperCard';
export * from './TaskCard';
export * from './Tools';
export * from './VisitRecordCard';
// The phones' compiler doesn't know `export * as`.
export { storeFields };
