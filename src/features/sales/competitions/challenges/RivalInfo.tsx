import { BaseInfo } from '../league/shared/PartyInfo';
import type { Rival } from '../league/shared/records';

/** As the service names the contests of organisations, which it may leave out. */
const BETWEEN_ORGANISATIONS = 3;

/** Who may be met in a scene, led by whom, and how strong he is. */
export const RivalInfo = ({ rival }: { rival: Rival }) => (
  <BaseInfo
    data={{
      ...rival,
      pk_object_name: rival.object_name,
      is_team_pk: Number(rival.is_team_pk) || BETWEEN_ORGANISATIONS,
    }}
    leader={rival.leader_org_name}
  />
);
