import type { Id } from '#/platform/navigation';
import type { TeamMember } from '../../blocks/salespeople/TeamListItem';

export interface Organisation {
  org_id?: Id;
  org_name?: string;
}

/** What the head of the team page offers. */
export interface TeamMenus {
  /** 1 for the head with tabs. */
  header_type?: number;
  tab_arr?: { key: Id; name: string }[];
  /** What the rows can be sorted by, each with its directions. */
  select_list?: { key: string; name: string; menu: { name: string; value: Id }[] }[];
  /** The rows are salespeople for the value 1, else organisations. */
  org_user_list?: { title: string; value: Id; is_default?: number }[];
}

export interface TeamRow extends TeamMember {
  bd_id?: Id;
  org_id?: Id;
  position_id?: Id;
}

export interface TeamAnswer {
  list?: TeamRow[];
  /** How many salespeople there are. */
  bd_count?: number;
}

export interface OrganisationDetail {
  org_path_name?: string;
  saler_manage_model?: string;
  drop_rule?: string;
  drop_rule_detail?: { title: string; content: string }[];
  private_sea_rule?: string;
  private_sea_count?: number | string;
  business_line_name?: string;
  org_type_name?: string;
}
