import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { Item } from '#/ui/sales/formRows/Item';
import type { VisitCheckList } from '../records';

/** Tells a manager how often a visit was checked, and leads to all checks; nothing until that is known. */
export function CheckCountRow({ checkList }: Pick<VisitCheckList, 'checkList'>) {
  const { goPage } = usePageMoves();
  if (!sessionInfo.app.isManager || !checkList) return null;
  return (
    <Item
      title="核查记录"
      value={`${checkList.length}条`}
      valueType="blue"
      showArrow
      onPress={() => goPage('CheckList')}
    />
  );
}
