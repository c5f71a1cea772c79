import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import type { ServerLink } from '#/shell/sales/openPage';
import type { StoreTag } from '#/ui/sales/cards/storeFields/Tag';
import type { Place } from '../records';

type LinkedTag = StoreTag & ServerLink;

/** A figure of a merchant, with a page behind it or an explanation. */
interface StoreQuota extends ServerLink {
  name?: string;
  value?: Id;
  desc?: string;
}

/** A merchant as the visit plans and several other lists get him. */
export interface StoreListRecord {
  /** 1 one of the salesperson's own, 3 nobody's. */
  comp_type?: Flag;
  company_info?: {
    company_id?: Id;
    name?: string;
    person_name?: string;
    phone?: string;
    address?: string;
    /** In words. */
    distance?: string;
    location?: Place;
    company_main_type?: { code?: Id }[];
    position_id?: Id;
    /** In tomorrow's plan: 1 yes, 2 no. */
    is_visit_plan?: Flag;
    /** Which marker he has: 1 own, 2 nobody's, 3 recommended. */
    visit_plan_status?: Flag;
    /** 1: visited today. */
    is_visited?: Flag;
  };
  head_icon?: StoreTag;
  status_bar?: { list?: StoreTag[] };
  tag_bar?: { list?: LinkedTag[] };
  quota_bar?: { list?: StoreQuota[] };
}
