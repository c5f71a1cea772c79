import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import type { ServerButton } from '../widgets/serverRecords';

/** A service that wants more done first, or next, says so with these fields. */
export interface TaskAnswer {
  /** 100 brings a dialog of further tasks. */
  alertCode?: number;
  alertTip?: string;
  alertMessage?: string;
  /** Their `buttonType` is "confirm" or "cancel". */
  alertButtons?: ServerButton[];
}

export const hasFurtherTasks = (answer?: TaskAnswer): answer is TaskAnswer =>
  answer?.alertCode === 100 && !isEmpty(answer.alertButtons);

const CONTEXT = '&executePointParam=';

/** Adds to a link what the driver was doing. Its reader takes all that follows the mark as one value. */
export const withContext = (link: unknown, context: string) => `${link ?? ''}${CONTEXT}${context}`;

/** The form of an additional task, with what its page was opened with. */
export type TaskRequest = PageParams & {
  /** JSON texts. */
  commitFormBody: string;
  executePointParam?: string;
};
