import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { assessmentOperations } from '../operations';
import type { ExchangeWeek } from '../records';
import { askExchange } from './askExchange';

const { getExchangeCalender, setExchangeVisit } = callsOf(assessmentOperations);

/** Exchanges value visits for valid ones of a day, for the pages that offer it. */
export class Exchange {
  private week: ExchangeWeek = {};

  constructor(private readonly onDone: () => void) {}

  readonly loadWeek = () =>
    getExchangeCalender()
      .then(week => {
        this.week = week;
      })
      .catch(reportFault);

  readonly open = submitOnce(async () => {
    const choice = await askExchange(this.week);
    if (!choice) return;
    await setExchangeVisit(choice);
    this.loadWeek();
    this.onDone();
    await nativeBridge.showToast('兑换成功', 'success');
  });
}
