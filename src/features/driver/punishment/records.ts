import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import type { ServerActionFields, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';

/** A line that a page shows above everything else. */
export interface TipRecord {
  content?: string;
  imageUrl?: string;
}

export interface FiguresAnswer {
  /** How a period is chosen; without it the page has no title. */
  dateMode?: 'month' | 'date' | '';
  title?: string;
  times?: string;
  header?: TipRecord;
  quotas?: {
    title?: string;
    data?: (ServerActionFields & { name: string; total?: string; change?: string })[];
  };
}

export interface PunishmentRecord extends ServerActionFields {
  titleName?: string;
  subTitle?: string;
  operationType?: string;
  colorType?: string;
  tips?: string;
}

export interface PunishmentListAnswer {
  title?: string;
  tabList?: { name: string; type: string | number }[];
  taskList?: PunishmentRecord[];
}

export interface RewardRecord extends ServerActionFields {
  title?: string;
  tips?: string;
  subtitles?: string[];
  value?: string;
}

export interface RewardsAnswer {
  time?: string;
  title?: string;
  header?: TipRecord;
  taskList?: RewardRecord[];
}

interface CaseStep extends ServerActionFields {
  title?: string;
  opDate?: string;
  action_name?: string;
}

/** A penalty, its evidence, and how far its appeal has come. */
export interface AppealDetail {
  header?: { title?: string; content?: string };
  appealList?: { name?: string; value?: string }[];
  details?: { name?: string; content?: string; imagelist?: string[] };
  /** From the first step to the current one. */
  nodeList?: CaseStep[];
  /** Until when the driver can act; 0 when he can't. */
  countDown?: number;
  opInfo?: ServerButtonGrid;
}

export interface AppealNode {
  appealUrls?: string[];
  content?: string;
  contentName?: string;
  /** "0" when nothing can be changed any more. */
  status?: string;
}

/** The rewards and penalties of some days, in unix seconds. What a link names is a text. */
export interface RewardsRequest {
  queryType?: Id;
  beginTime?: Figure;
  endTime?: Figure;
}

/** An objection in words and photos. Who gives it up names no more than its numbers. */
export interface Appeal {
  appealNumber?: string;
  nodeId?: Id;
  childrenNodeId?: Id;
  content?: string;
  picurls?: string[];
}
