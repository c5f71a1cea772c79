import { reportFault } from '#/shell/common/reportFault';
import { failAlert } from '#/shell/driver/widgets/failAlert';
import type { CheckActions } from '../feature';

interface Completion {
  confirm: CheckActions['mainCheckAction']['mainCheckconfirmCompleted'];
  /** The parameters of the page. */
  params?: object;
  onDone: () => void;
}

/** Declares the whole check completed. The service may ask back first, any number of times. */
export async function confirmCompleted(completion: Completion, isConfirmed: 0 | 1 = 0) {
  const answer = await completion.confirm({ ...completion.params, isConfirmed });
  if (answer?.checkResult === '1') completion.onDone();
  else if (answer) failAlert(answer, () => confirmCompleted(completion, 1).catch(reportFault));
}
