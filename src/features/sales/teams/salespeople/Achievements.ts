import { listOf } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { merchantKinds } from '../../blocks/dayHistory/openHistory';
import { blockOperations, type MenuEntry } from '../../blocks/operations';
import type { Performance } from './achievementList';
import { salespeopleOperations } from './operations';

const { getNewBdPerformance } = callsOf(salespeopleOperations);
const { getCityDate } = callsOf(blockOperations);

interface Query {
  date_type?: number;
  pool_type?: number;
}

const defaultOf = (menu: readonly MenuEntry[]) =>
  menu.findLast(({ is_default }) => Number(is_default))?.value;

/** How a salesperson does, in a period and with some kind of merchants. */
export class Achievements {
  private readonly menus = new Answer(async () => {
    const [days, pools] = await Promise.all([getCityDate(), merchantKinds()]);
    return { days: listOf(days), pools };
  });
  /** Its choice is what was chosen in the menus; the rest is as usual. */
  readonly performance: Answer<Performance, Query>;

  constructor(person: { bd_id?: number | string; mock_position_id: number | string }) {
    this.performance = new Answer(async chosen => {
      const { days } = await this.menus.known();
      // Without a period nobody knows what to ask for.
      return days.length > 0 ? getNewBdPerformance({ ...person, ...this.usual, ...chosen }) : {};
    });
  }

  get days(): readonly MenuEntry[] {
    return this.menus.value?.days ?? [];
  }
  get pools(): readonly MenuEntry[] {
    return this.menus.value?.pools ?? [];
  }
  /** What the shown figures were asked for with. */
  get query(): Query {
    return { ...this.usual, ...this.performance.choice };
  }
  private get usual(): Query {
    return { date_type: defaultOf(this.days), pool_type: defaultOf(this.pools) };
  }

  /** The figures change together with the choice. */
  choose = (choice: Query) => this.performance.change({ ...this.performance.asked, ...choice });
}
