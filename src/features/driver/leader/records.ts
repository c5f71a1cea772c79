import type { Id } from '#/platform/navigation';
import type { NoticeRecord, ServerActionFields, ServerQuota } from '#/shell/driver/widgets/serverRecords';
import type { QuotaShowType } from '#/ui/common/quotas/DGridQuotas';

export interface StationRegion {
  stationRegionId: Id;
  stationRegionName: string;
}

/** One group of the day's figures. */
export interface MonitorQuotaCard {
  header?: {
    title?: string;
    /** Beside the title. */
    tips?: string;
    value?: string | number;
    /** Under the title, one on each line. */
    subtitles?: string[];
    markColor?: string;
  } & ServerActionFields;
  /** "vertical_1" for what warns of late drivers. */
  quotas?: { type?: QuotaShowType; data?: ServerQuota[] };
  tips?: NoticeRecord[];
}

export interface RealtimeTableCell extends ServerActionFields {
  name?: string | number;
  /** Under the name. */
  subName?: string | number;
  colorType?: string;
}

export interface RealtimeAnswer {
  header?: RealtimeTableCell[];
  table?: { row?: RealtimeTableCell[] }[];
}
