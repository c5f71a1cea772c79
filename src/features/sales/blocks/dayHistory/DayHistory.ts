import dayjs from 'dayjs';
import { makeAutoObservable } from 'mobx';
import { fromJson, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList, type PagedListOptions, type PageRequest } from '#/shell/common/PagedList';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { dayText } from '#/ui/common/calendar/dates';

type PoolType = number | string;

interface PoolOption {
  value: PoolType;
  title: string;
}

export interface DayAndPool {
  /** "YYYY-MM-DD". */
  activeDay: string;
  poolType: PoolType | undefined;
}

interface Settings<Row> extends Omit<PagedListOptions<Row, DayAndPool, number>, 'load'> {
  load: (request: PageRequest<Row>, asked: DayAndPool) => Promise<{ rows?: Row[]; total?: number }>;
  /** Whether the calendar closes when a kind of merchants is chosen, as it does for a day. */
  closesForPool?: boolean;
}

/** The days that pages name by a number. */
const firstDays: Record<number, () => dayjs.Dayjs> = {
  1: () => dayjs().subtract((dayjs().day() + 6) % 7, 'day'),
  2: () => dayjs().subtract(1, 'day'),
  3: () => dayjs().startOf('month'),
  4: () => dayjs().subtract(1, 'month').startOf('month'),
};

const firstDay = (dateType: unknown) =>
  dayText(typeof dateType === 'number' ? firstDays[dateType]?.() : undefined);

/** What the page of a history is opened with. */
export interface DayParams {
  /** Names the first day by a number. */
  dateType?: Id;
  poolType?: PoolType;
  /** The kinds of merchants as a JSON text. */
  vipMenuList?: string;
}

/** What happened on one day of this month or the last one, with all merchants or with one kind of them. */
export class DayHistory<Row> {
  activeDay: string;
  poolType: PoolType | undefined;
  isCalendarOpen = false;
  readonly pools: readonly PoolOption[];
  /** With how much there is on that day in all. */
  readonly list: PagedList<Row, DayAndPool, number>;

  constructor(
    { dateType, poolType, vipMenuList = '' }: DayParams = {},
    private readonly settings: Settings<Row>,
  ) {
    this.activeDay = firstDay(dateType);
    this.poolType = poolType;
    this.pools = fromJson<PoolOption[]>(vipMenuList) ?? [];
    const { load, closesForPool, ...list } = settings;
    this.list = new PagedList<Row, DayAndPool, number>({
      ...list,
      load: async (request, asked) => {
        const { rows, total } = await load(request, asked);
        return { rows, rest: total };
      },
    });
    makeAutoObservable<this, 'settings'>(
      this,
      { settings: false, pools: false, list: false },
      { autoBind: true },
    );
  }

  get minDate() {
    return firstDay(4);
  }

  get poolTitle() {
    return this.pools.find(({ value }) => same(value, this.poolType))?.title ?? '';
  }

  open() {
    const { activeDay, poolType } = this;
    return this.list.show({ activeDay, poolType });
  }

  toggleCalendar() {
    this.isCalendarOpen = !this.isCalendarOpen;
  }

  chooseDay(day: string) {
    if (day > dayText() || day < this.minDate) {
      nativeBridge.showToast('仅支持查看近两月数据');
      return;
    }
    this.activeDay = day;
    this.isCalendarOpen = false;
    this.open();
  }

  choosePool(value: PoolType) {
    this.poolType = value;
    if (this.settings.closesForPool) this.isCalendarOpen = false;
    this.open();
  }
}
