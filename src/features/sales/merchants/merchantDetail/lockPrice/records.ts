export interface LockPriceStoreEntry {
  company_id?: number | string;
  company_name?: string;
  /** Of his latest report. */
  report_time?: string;
}
