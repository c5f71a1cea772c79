import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { assessmentOperations } from '../operations';
import { askExchange } from './askExchange';

const { getExchangeCalender, setExchangeVisit } = callsOf(assessmentOperations);

/** Exchanges value visits for valid ones of a day, for the pages that offer it. */
export class Exchange {
  constructor(private readonly onDone: () => void) {}

  readonly open = submitOnce(async () => {
    const choice = await askExchange(await getExchangeCalender());
    if (!choice) return;
    await setExchangeVisit(choice);
    this.onDone();
    await nativeBridge.showToast('兑换成功', 'success');
  });
}
