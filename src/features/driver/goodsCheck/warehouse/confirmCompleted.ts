import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/driver/feature';
import { failAlert } from '#/shell/driver/widgets/failAlert';
import { warehouseCheckOperations } from './operations';

const { mainCheckconfirmCompleted } = callsOf(warehouseCheckOperations);

interface Completion {
  /** The parameters of the page. */
  params?: object;
  onDone: () => void;
}

/** Declares the whole check completed. The service may ask back first, any number of times. */
export async function confirmCompleted(completion: Completion, isConfirmed: 0 | 1 = 0) {
  const answer = await mainCheckconfirmCompleted({ ...completion.params, isConfirmed });
  if (answer?.checkResult === '1') completion.onDone();
  else if (answer)
    failAlert(
      answer,
      submitOnce(() => confirmCompleted(completion, 1)),
    );
}
