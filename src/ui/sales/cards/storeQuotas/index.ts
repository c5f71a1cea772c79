export { DeliverShowCard, type DeliverShowCardProps } from './DeliverShowCard';
export { SingleTab, type SingleTabProps } from './SingleTab';
export {
  type StoreFigures,
  type StoreQuotaKey,
  StoreQuotaRow,
  type StoreQuotaRowProps,
} from './StoreQuotaRow';
