import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import type { Position } from '#/shell/driver/position';
import type {
  LabelRecord,
  NoticeRecord,
  ServerActionFields,
  ServerButtonGrid,
  ServerQuota,
} from '#/shell/driver/widgets/serverRecords';
import type { TaskHeaderData } from '#/shell/driver/widgets/TaskCard';

/** One field of a goods line, such as the quantity that is returned. */
export interface OiFormItem {
  key: string;
  name: string;
  value?: string | number;
  /** "1" lets the driver type. */
  editable?: string;
  /** "1" a decimal number, "2" a whole one, else a plain text. */
  keyboardType?: string;
  minNum?: Figure;
  maxNum?: Figure;
  /** Set by the page once the driver has typed the value. */
  isTyped?: boolean;
}

/** One goods line. */
export interface PickUpOiData extends ServerActionFields {
  id?: Id;
  detailType?: number | string;
  omcItmeId?: Id;
  packingId?: Id;
  oiImageUrl?: string;
  oiName: string;
  /** "1" when its packaging comes with it. */
  haveWrappage?: string;
  explain?: { name: string }[];
  labels?: LabelRecord[];
  form?: OiFormItem[];
}

/** Where the goods go. */
export interface DestinationData extends ServerActionFields {
  destName: string;
  destStatus?: string;
  /** "1" draws the status as a warning. */
  destStatusColor?: string;
  /** "1" draws the name in the primary colour. */
  destNameColor?: string;
  destDesc?: string;
}

export interface PickUpCardData {
  pickUpNo: string;
  taskbillNo: string;
  warehouseId?: Id;
  location?: string;
  headers?: DestinationData;
  oiList?: PickUpOiData[];
  warnInfo?: NoticeRecord[];
  buttonData?: ServerButtonGrid;
}

export interface PickUpListAnswer {
  pickUpList?: PickUpCardData[];
}

/** One task bill, whose records stand under other names than those of the other task lists. */
export interface PickUpTask {
  header?: TaskHeaderData;
  quotas?: { data?: { quota: ServerQuota }[] };
  op_info?: ServerButtonGrid;
}

export interface PickUpTaskListAnswer {
  taskList?: PickUpTask[];
}

export interface ExplainEntry extends ServerActionFields {
  name?: string;
  value?: string;
}

export interface PickUpDetailsAnswer {
  details?: { explain?: ExplainEntry[]; oiList?: PickUpOiData[] };
}

/** The pick-ups of a day, which begins at `deliveryTime`, in unix seconds. */
export interface PickUpListRequest extends Position {
  /** 1 for the merchants' goods, 2 for those on the truck. */
  sourceType: 1 | 2;
  deliveryTime: number;
}

/** What the service needs to know of a goods line that was taken. */
export interface TakenLine extends Pick<PickUpOiData, 'detailType' | 'omcItmeId' | 'packingId'> {
  /** Where the driver can take another quantity than the one asked for. */
  returnNum?: Figure;
}

export interface PickUpConfirmation {
  taskbillNo: string;
  pickUps: { pickUpNo: string; pickUpDetails: TakenLine[] }[];
}

/** Goods that go from the truck to the warehouse. */
export interface HandIn extends Position {
  warehouseId?: Id;
  location?: string;
  /** The ids of the lines, joined by ",". */
  returnOrderItems: Id;
}
