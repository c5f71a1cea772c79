export { AttentionQuota, type AttentionQuotaData, GridAttentionQuotas } from './AttentionQuotas';
export { type DGridQuotaItem, DGridQuotas, type DGridQuotasProps, type QuotaShowType } from './DGridQuotas';
export { cardMetrics } from './metrics';
export { ProgressQuota } from './ProgressQuota';
export {
  cStyles,
  getValueSeparator,
  type Quota,
  type QuotaCellProps,
  QuotaHorizontal,
  QuotaVertical1,
  QuotaVertical2,
} from './QuotaCell';
export { GridQuotas, Quotas } from './Quotas';
export type { QuotaData } from './QuotaTile';
export { GridStoreQuotas, StoreQuota, type StoreQuotaData } from './StoreQuotas';
