import { makeAutoObservable } from 'mobx';
import { callsOf } from '#/shell/sales/feature';
import { blockOperations, type MenuEntry } from '../../blocks/operations';
import { figuresOf, type Performance } from './achievementList';
import { salespeopleOperations } from './operations';

const { getNewBdPerformance, getCityDate } = callsOf(salespeopleOperations);
const { getVipMenun } = callsOf(blockOperations);

interface Query {
  date_type?: number;
  pool_type?: number;
}

const defaultOf = (menu: readonly MenuEntry[]) => menu.findLast(({ is_default }) => is_default)?.value;

/** How a salesperson does, in a period and with some kind of merchants. */
export class Achievements {
  days: readonly MenuEntry[] = [];
  pools: readonly MenuEntry[] = [];
  /** What the shown figures were asked for with. */
  query: Query = {};
  private performance: Performance = {};
  /** What was asked for last; other answers come too late. */
  private asked: Query = {};

  constructor(private readonly person: { bd_id?: number | string; mock_position_id: number | string }) {
    makeAutoObservable<this, 'person' | 'asked'>(
      this,
      { person: false, asked: false },
      { autoBind: true, deep: false },
    );
  }

  get figures() {
    return figuresOf(this.performance);
  }

  async load() {
    if (this.days.length === 0 || this.pools.length === 0) {
      this.takeMenus(...(await Promise.all([getCityDate(), getVipMenun()])));
    }
    // Without both menus nobody knows what to ask for.
    if (this.days.length > 0 && this.pools.length > 0) await this.ask(this.asked);
  }

  choose(choice: Query) {
    return this.ask({ ...this.asked, ...choice });
  }

  private takeMenus(days: MenuEntry[], pools: MenuEntry[]) {
    this.days = days;
    this.pools = pools;
    this.query = { date_type: defaultOf(days), pool_type: defaultOf(pools) };
    this.asked = this.query;
  }

  private async ask(query: Query) {
    this.asked = query;
    try {
      this.take(query, await getNewBdPerformance({ ...this.person, ...query }));
    } catch (failure) {
      if (this.asked === query) this.asked = this.query;
      throw failure;
    }
  }

  private take(query: Query, performance: Performance) {
    if (this.asked !== query) return;
    this.query = query;
    this.performance = performance;
  }
}
