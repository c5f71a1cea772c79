import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { merchantKinds } from '../../blocks/dayHistory/openHistory';
import { blockOperations, type MenuEntry } from '../../blocks/operations';
import { figuresOf, type Performance } from './achievementList';
import { salespeopleOperations } from './operations';

const { getNewBdPerformance } = callsOf(salespeopleOperations);
const { getCityDate } = callsOf(blockOperations);

interface Query {
  date_type?: number;
  pool_type?: number;
}

const defaultOf = (menu: readonly MenuEntry[]) => menu.findLast(({ is_default }) => is_default)?.value;

/** How a salesperson does, in a period and with some kind of merchants. */
export class Achievements {
  private readonly menus = new Answer(async () => {
    const [days, pools] = await Promise.all([getCityDate(), merchantKinds()]);
    return [Array.isArray(days) ? days : [], pools];
  });
  private readonly performance: Answer<Performance, Query>;

  constructor(person: { bd_id?: number | string; mock_position_id: number | string }) {
    this.performance = new Answer(query => getNewBdPerformance({ ...person, ...query }));
  }

  get days(): readonly MenuEntry[] {
    return this.menus.value?.[0] ?? [];
  }
  get pools(): readonly MenuEntry[] {
    return this.menus.value?.[1] ?? [];
  }
  get figures() {
    return figuresOf(this.performance.value ?? {});
  }
  get hasFailed() {
    return this.menus.hasFailed || (this.performance.hasFailed && !this.performance.isKnown);
  }
  /** What the shown figures were asked for with. */
  get query(): Query {
    return this.performance.choice ?? this.usual;
  }
  private get usual(): Query {
    return { date_type: defaultOf(this.days), pool_type: defaultOf(this.pools) };
  }

  /** Like all loads of answers it never rejects. */
  load = async () => {
    if (this.days.length === 0 || this.pools.length === 0) await this.menus.refresh();
    // Without both menus nobody knows what to ask for.
    if (this.days.length > 0 && this.pools.length > 0) await this.choose({});
  };

  choose = (choice: Query) =>
    this.performance.change({ ...this.usual, ...this.performance.asked, ...choice });
}
