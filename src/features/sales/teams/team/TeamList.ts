import { same } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { PagedList, type PageRequest } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import type { ChosenPeriod } from '#/ui/sales/calendar/period';
import { teamOperations } from './operations';
import type { Organisation, TeamMenus, TeamRow } from './records';

const { getTeamFilter, getOrgTreeNamesNew, getTeamList } = callsOf(teamOperations);

interface Choice {
  organisation: Organisation;
  /** The places of what is chosen in the menus. */
  view: number;
  tab: number;
  sort: readonly [field: number, direction: number];
  period: ChosenPeriod;
}

const isSame = (one: Organisation) => (other: Organisation) => same(one.org_id, other.org_id);

interface Place {
  /** From the user's own organisation to the one on show. */
  path: readonly Organisation[];
  salespeople?: number;
}

/** The salespeople or the organisations below an organisation, and what their page offers to choose. */
export class TeamList {
  private readonly answeredMenus: Answer<TeamMenus>;
  readonly rows: PagedList<TeamRow, Choice, Place>;
  /** What was chosen when an organisation was pressed. */
  private opening?: Choice;

  constructor(organisation: Organisation, period: Choice['period']) {
    this.answeredMenus = new Answer(() => getTeamFilter({ org_id: organisation.org_id }));
    this.rows = new PagedList<TeamRow, Choice, Place>({
      choice: { organisation, view: 0, tab: 0, sort: [0, 0], period },
      idOf: ({ bd_id, org_id, position_id }) => `${bd_id}_${org_id}_${position_id}`,
      load: (request, asked) => this.load(request, asked),
    });
  }

  private async load({ pageNum, pageSize }: PageRequest<TeamRow>, asked: Choice) {
    const isFirst = !this.menus;
    const menus = await this.answeredMenus.known();
    const usual = menus.org_user_list?.findIndex(({ is_default }) => isYes(is_default)) ?? 0;
    const { path, choice } = await this.enter(isFirst ? { ...asked, view: Math.max(usual, 0) } : asked);
    const isOfPeople = listsPeople(menus, choice);
    const field = menus.select_list?.[choice.sort[0]];
    const { list = [], bd_count: salespeople } = await getTeamList({
      org_id: choice.organisation.org_id,
      org_user: menus.org_user_list?.[choice.view]?.value,
      tab_menu_type: menus.tab_arr?.[choice.tab]?.key,
      filter: { key: field?.key, value: field?.menu[choice.sort[1]]?.value },
      date: choice.period.endData,
      date_type: choice.period.dataType,
      page: pageNum,
      limit: pageSize,
    });
    const rows = list.map(row => ({ ...row, isOrg: isOfPeople ? 1 : 2 }));
    return { rows, choice, rest: { path, salespeople } };
  }

  get menus() {
    return this.answeredMenus.value;
  }
  get choice() {
    return this.rows.choice;
  }
  get path() {
    return this.rows.lastRest?.path ?? [];
  }

  get isOfPeople() {
    return listsPeople(this.menus, this.choice);
  }

  /** Whether the head has tabs for kinds of figures. */
  get hasTabs() {
    return Number(this.menus?.header_type) === 1;
  }

  get tab() {
    return this.menus?.tab_arr?.[this.choice.tab];
  }

  choose(change: Partial<Choice>) {
    return this.rows.show({ ...this.choice, ...change });
  }

  /** Other rows begin with the first tab, in its usual order. */
  chooseView(view: number) {
    return this.choose({ view, tab: 0, sort: [0, 0] });
  }

  /** Shows the same figures, in the same order, of what is below an organisation. */
  open(organisation: Organisation) {
    this.opening = { ...this.choice, organisation };
    return this.rows.show(this.opening);
  }

  /** Finds the way to the organisation. One without others below it shows its salespeople. */
  private async enter(choice: Choice) {
    const { organisation } = choice;
    const { path } = this;
    const last = path.at(-1);
    if (last && isSame(last)(organisation)) return { path, choice };
    const answer = await getOrgTreeNamesNew({ org_id: organisation.org_id });
    if (Array.isArray(answer)) {
      return { path: answer, choice: { ...choice, organisation: answer.at(-1) ?? organisation } };
    }
    const place = path.findIndex(isSame(organisation));
    // Salespeople begin with the first tab, unless the user has chosen another one meanwhile.
    const isUntouched = choice === this.opening;
    return {
      path: place < 0 ? [...path, organisation] : path.slice(0, place + 1),
      choice: { ...choice, view: 0, ...(isUntouched && { tab: 0, sort: [0, 0] as const }) },
    };
  }
}

const listsPeople = (menus: TeamMenus | undefined, { view }: Choice) =>
  Number(menus?.org_user_list?.[view]?.value ?? 1) === 1;
