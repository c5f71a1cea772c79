import { operation } from '#/shell/sales/operation';
import type { Organisation, OrganisationDetail, TeamAnswer, TeamMenus } from './records';

export const teamOperations = {
  getTeamFilter: operation<TeamMenus>({ loading: false }),
  /** The way from the top to an organisation; no list where it has none below it. */
  getOrgTreeNamesNew: operation<Organisation[] | object>({ loading: false }),
  getTeamList: operation<TeamAnswer>(),
  /** Explains the figures. */
  getNounDescription: operation<{ title?: string; desc?: string[] }>(),
  getOrgDetail: operation<OrganisationDetail>(),
};
