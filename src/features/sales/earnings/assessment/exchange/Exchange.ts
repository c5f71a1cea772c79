import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { assessmentOperations } from '../operations';
import type { ExchangeWeek } from '../records';
import { askExchange } from './askExchange';

const { getExchangeCalender, setExchangeVisit } = callsOf(assessmentOperations);

const countOn = (date: string, { calender_list = [] }: ExchangeWeek) =>
  Number(calender_list.find(day => day.date === date)?.changed_num) || 0;

/** Exchanges value visits for valid ones of a day, for the pages that offer it. */
export class Exchange {
  constructor(private readonly onDone: () => void) {}

  readonly open = submitOnce(async () => {
    const week = await getExchangeCalender();
    const choice = await askExchange(week);
    if (!choice) return;
    const { exchange_date: date, exchange_num } = choice;
    const wanted = countOn(date, week) + exchange_num;
    const find = async () => (countOn(date, await getExchangeCalender()) >= wanted ? {} : undefined);
    await setExchangeVisit(choice, { find });
    this.onDone();
    await nativeBridge.showToast('兑换成功', 'success');
  });
}
