import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Organisation, OrganisationDetail, TeamAnswer, TeamMenus } from './records';

interface TeamQuery {
  org_id?: Id;
  /** Whether the rows are salespeople or organisations. */
  org_user?: Id;
  tab_menu_type?: Id;
  /** What the rows are sorted by, and how. */
  filter: { key?: string; value?: Id };
  /** The last day of the period. */
  date: string;
  date_type: number;
  page: number;
  limit: number;
}

export const teamOperations = {
  getTeamFilter: operation<TeamMenus, { org_id?: Id }>({ loading: false }),
  /** The way from the top to an organisation; no list where it has none below it. */
  getOrgTreeNamesNew: operation<Organisation[] | object, { org_id?: Id }>({ loading: false }),
  getTeamList: operation<TeamAnswer, TeamQuery>(),
  /** Explains the figures. */
  getNounDescription: operation<{ title?: string; desc?: string[] }, void>(),
  getOrgDetail: operation<OrganisationDetail, void>(),
};
