import { isEmpty } from '#/platform/functions';
import type { PageNavigation, PageParams } from '#/platform/navigation';
import { keepingPages } from '#/shell/common/leaveInput';
import { loading } from '#/shell/common/loading';
import { finishPage } from '#/shell/common/pageNavigation';
import { Unanswered } from '#/shell/common/sendOnce';
import { jumpAndLeave } from '../jumpTo';
import { nativeBridge } from '../nativeBridge';
import { manualPosition, verifiedPosition } from '../position';
import { alertAdditionTask, followButton } from './alertAdditionTask';
import { hasFurtherTasks, type TaskAnswer, type TaskRequest, withContext } from './records';

interface TaskSubmission {
  /** The parameters that the task's page was opened with. */
  params: PageParams | undefined;
  form: object;
  /** Where the phone's position goes: into the body, into the context of the refused operation, or nowhere. */
  position: 'body' | 'context' | 'none';
  send: (request: TaskRequest) => Promise<TaskAnswer | undefined>;
  /** It may lie over another task that has sent the driver here. */
  page: PageNavigation;
  /** Follows a success. */
  onDone?: () => void;
}

function parsedContext(text: unknown): object {
  try {
    const context = JSON.parse(String(text));
    return typeof context === 'object' ? context : {};
  } catch {
    return {};
  }
}

async function requestOf({ params = {}, form, position }: TaskSubmission): Promise<TaskRequest> {
  const commitFormBody = JSON.stringify(form);
  if (position === 'none') return { ...params, commitFormBody };
  const [place, manual] = await loading.during(Promise.all([verifiedPosition(), manualPosition()]));
  const context = {
    ...parsedContext(params.executePointParam),
    ...(position === 'context' && place),
    userLocationInfo: parsedContext(manual),
  };
  return {
    ...params,
    ...(position === 'body' && place),
    executePointParam: JSON.stringify(context),
    commitFormBody,
  };
}

/** The driver goes on to the next task with the same context. */
const continued = (answer: TaskAnswer, context: string): TaskAnswer => ({
  ...answer,
  alertButtons: answer.alertButtons?.map(button =>
    button.buttonType === 'confirm'
      ? { ...button, actionContent: withContext(button.actionContent, context) }
      : button,
  ),
});

/**
 * Sends the form of an additional task and leaves its page. Where it says nothing of the place, further tasks have to be done
 * before it counts.
 */
export async function submitAdditionalTask(task: TaskSubmission) {
  const request = await requestOf(task);
  const offer = (tasks: TaskAnswer) =>
    alertAdditionTask(
      task.position === 'context' ? continued(tasks, String(request.executePointParam)) : tasks,
    );
  /** The form is there again when the driver comes back to it. */
  const putOff = () => {
    keepingPages.add(task.page);
    finishPage(task.page);
  };
  let answer: TaskAnswer | undefined;
  try {
    answer = await task.send(request);
  } catch (failure) {
    if (failure instanceof Unanswered) throw failure;
    const { ret, data, message } = (failure ?? {}) as { ret?: unknown; data?: TaskAnswer; message?: string };
    // Whatever isn't a refusal has been shown to the driver, and so has the message of one.
    if (task.position === 'none' || Number(ret) !== 0) return;
    if (data?.alertCode === 100) followButton(await offer(data), putOff);
    else if (task.position === 'context' && isEmpty(message)) nativeBridge.showToast('提交失败');
    return;
  }
  const pressed = hasFurtherTasks(answer) ? await offer(answer) : undefined;
  if (task.position === 'none' && hasFurtherTasks(answer)) {
    followButton(pressed, putOff);
    return;
  }
  nativeBridge.showToast('提交成功');
  // With "cancel", leaving is all that is left to do.
  const next = pressed?.buttonType !== 'cancel' && pressed?.actionType === 'page' ? pressed : undefined;
  jumpAndLeave(next, () => {
    finishPage(task.page);
    task.onDone?.();
  });
}
