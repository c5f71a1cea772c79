import type { Id, PageParams } from '#/platform/navigation';
import type { RouteName } from '#/shell/sales/routeNames';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import type { TaskGroupRecord } from '../shared/records';

const BLUE = colors.blue;
const ORANGE = colors.vermilion;

interface GroupKind {
  route: RouteName;
  color: string;
  /** Its page is about one kind of task, not about the whole group. */
  isReview?: boolean;
}

/** Where the tasks of a group are done, by its `task_group_type`. */
const kinds: Record<string, GroupKind | undefined> = {
  shop_new_verify: { route: 'StoreReview', color: ORANGE, isReview: true },
  shop_info_change: { route: 'ViewStoreReview', color: BLUE, isReview: true },
  sku_alert: { route: 'ViewSkuList', color: ORANGE },
  pro_act_task: { route: 'ViewMarketList', color: BLUE },
  custom_task: { route: 'ViewCustomList', color: BLUE },
};

export const groupColor = ({ task_group_type = '' }: TaskGroupRecord) => kinds[task_group_type]?.color;

/** Opens the page on which the group's tasks are done. Managers only look on. */
export function openTaskGroup(
  goPage: (route: RouteName, params: PageParams) => void,
  companyId: Id,
  { task_group_type = '', task_undone, object_type = [], list_type = 1 }: TaskGroupRecord,
) {
  const kind = kinds[task_group_type];
  if (!kind || sessionInfo.app.isManager || !(Number(task_undone) > 0)) return;
  if (!kind.isReview) goPage(kind.route, { companyId, objectType: object_type, list_type });
  else if (object_type.length > 0) goPage(kind.route, { companyId, objectType: object_type[0] });
}
