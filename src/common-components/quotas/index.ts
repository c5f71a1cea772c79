export { DGridQuotas, type DGridQuotasProps } from './DGridQuotas';
export { type Quota, QuotaCell, type QuotaShowType } from './QuotaCell';
