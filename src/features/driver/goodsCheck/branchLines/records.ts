import type { LabelRecord, ServerActionFields, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';

/** Something to be done at a node. */
export interface SubjoinTask extends ServerActionFields {
  /** A short text in a square chip, and the code of the chip's colour. */
  taskTag?: string;
  taskType?: string;
  title?: string;
  subTitles?: string[];
  statusName?: string;
  statusType?: string;
}

/** One node of a branch line. */
export interface Destination {
  header?: { name?: string; address?: string; labels?: LabelRecord[]; callPhone?: ServerActionFields };
  subjoinTaskList?: SubjoinTask[];
  buttons?: ServerButtonGrid;
}

export interface NodeListAnswer {
  titleName?: string;
  taskList?: Destination[];
}
