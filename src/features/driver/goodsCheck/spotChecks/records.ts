import type { Figure } from '#/platform/numbers';
import type { ScanResult } from '#/shell/driver/announce';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import type { ServerActionFields, ServerButton } from '#/shell/driver/widgets/serverRecords';
import type { InspectionEntry } from '../receiving/CounterRow';

/** What the service wants checked, or refuses, and the ways on. */
export interface SpotCheckAlert {
  alertTitle?: string;
  alertMessage?: string;
  alertButtons?: ServerButton[];
  /** The colour of both texts. */
  buttonType?: string;
}

/** The answer to a code or a weight. */
export interface InspectionScanAnswer extends ScanResult, ServerActionFields {
  /** 2 brings a card, anything else an alert. */
  responseType?: number;
  scanResult?: ScanAnswer;
  alertResponse?: SpotCheckAlert;
  /** What lacks in the parcels that were checked. */
  inspection?: InspectionEntry;
}

/** The answer to a weight that no code asked for; 2 is a success. */
export interface WeightAnswer extends ScanResult, SpotCheckAlert {}

/** What a button says of the goods to be weighed. It goes back to the service with the weight. */
export interface WeightContent {
  /** In jin, with the containers. */
  shipmentWeight?: Figure;
}
