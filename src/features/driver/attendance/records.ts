import type { PageParams } from '#/platform/navigation';
import type { LabelRecord, ServerButton } from '#/shell/driver/widgets/serverRecords';

/** One fact of a leave request or of a day. */
export interface RecordRow {
  title?: string;
  value?: string;
  valueColor?: string;
  valueLabels?: LabelRecord[];
}

export interface LeaveType {
  label: string;
  value: string | number;
}

export interface LeaveForm {
  leaveType?: LeaveType[];
  remarkHint?: string;
  operateUser?: string;
  notice?: string;
  submitLeaveButton?: Partial<ServerButton>;
}

export interface LeaveRecord {
  datas?: RecordRow[];
  status?: { label?: string; labelColor?: string };
  buttons?: ServerButton[];
}

/** What the calendar shows of a day. */
export interface DayRecord {
  iconArray?: { iconBackgroundColor: string; iconText: string }[];
  /** 1 when the driver attended. */
  isAttendance?: number;
}

/** What the driver asks for, with the content of the button that sends it. */
export type LeaveRequest = PageParams & {
  leaveType: LeaveType['value'];
  startTime: string;
  endTime: string;
  applyReason?: string;
};
