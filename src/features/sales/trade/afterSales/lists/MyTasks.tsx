import { useContext, useEffect, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { SalesList } from '#/shell/sales/SalesList';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { openCase } from '../shared/openCase';
import { caseOperations } from '../shared/operations';
import { type AfterSaleTask, caseKinds } from '../shared/records';
import { TaskCard } from '../shared/TaskCard';

const { saleManagerTaskList } = callsOf(caseOperations);

/** Complaints among the tasks of all kinds. */
export const COMPLAINTS = 'complaint_after_sale';
const PAGE_SIZE = 20;
const OPEN = 2;

const { returnGoods, refund, exchange, replenish } = caseKinds;
/** Compensations are seen to by others. */
const handled: readonly number[] = [returnGoods, refund, exchange, replenish];

const loadTasks = async (curr_page: number) => {
  const query = { limit: PAGE_SIZE, task_type_name_en: COMPLAINTS, curr_page, page_size: PAGE_SIZE };
  return (await saleManagerTaskList(query)).list;
};

/** The complaints that the user has to see to. `from` tells the page of a case where he comes from. */
export function MyTasks({ from }: { from: string }) {
  const navigation = useContext(CurrentPage);
  const moves = usePageMoves();
  const [tasks] = useState(
    () =>
      new PagedList<AfterSaleTask>({
        pageSize: PAGE_SIZE,
        idOf: ({ id }) => id,
        load: ({ pageNum }) => loadTasks(pageNum),
      }),
  );
  useEffect(() => {
    tasks.refresh();
    // He may come back from a case that he has seen to.
    return navigation?.addListener('focus', tasks.refresh);
  }, [tasks, navigation]);

  const open = ({ curr_status, company_id, task_id, ext = {} }: AfterSaleTask) => {
    const { apply_business_type: business_type } = ext;
    if (Number(curr_status) !== OPEN || !handled.includes(Number(business_type))) return;
    const { after_sale_id: return_id, order_item_id: oi_id, order_id } = ext;
    openCase(moves, { business_type, return_id, oi_id, order_id, company_id, task_id }, { from });
  };

  return (
    <SalesList
      list={tasks}
      emptyText="暂无数据"
      ItemSeparatorComponent={null}
      renderItem={({ item }) => (
        <TouchableOpacity
          activeOpacity={1}
          accessibilityRole={Number(item.curr_status) === OPEN ? 'button' : undefined}
          onPress={() => open(item)}
        >
          <TaskCard task={item} />
        </TouchableOpacity>
      )}
    />
  );
}
