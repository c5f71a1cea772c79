import type { SupplierHeaderRecord } from '#/shell/driver/widgets/SupplierHeader';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';

/** These services have a name of their own for a button's text. */
interface MaterialButton extends ServerActionFields {
  buttonName: string;
  buttonType?: string;
}

export interface MaterialSection {
  header?: SupplierHeaderRecord;
  data?: (ServerActionFields & { title?: string; value?: string })[];
}

export interface MaterialsAnswer {
  infoList?: MaterialSection[];
  handleButtons?: { data?: MaterialButton[] };
}

export interface DueItem {
  title?: string;
  subTitle?: string;
  /** "1" is selected, "0" isn't; without one the item can't be. */
  status?: string;
}

export interface DueSection {
  header?: SupplierHeaderRecord;
  data?: DueItem[];
  opInfo?: { data?: MaterialButton[] };
}

export interface UseRecord {
  title?: string;
  subTitle?: string;
  value?: string;
}

export interface UseAnswer {
  infoList?: UseRecord[];
  /** The range that the answer covers, in unix seconds. */
  beginTime?: number;
  endTime?: number;
}

export interface TakeRow {
  /** The material's code. */
  key: string;
  title?: string;
  /** How many the driver takes. */
  value?: number;
}
