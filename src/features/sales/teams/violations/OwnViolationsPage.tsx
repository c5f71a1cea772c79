/*
 * Lists the user's own punishments, twelve to a page, with level, date and reason. One `PagedList`
 * holds the rows: mounting starts it, and `SalesList` draws from it. There is no filter, and the
 * rows lead nowhere.
 */
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { violationOperations } from './operations';
import type { Violation } from './records';
import { ViolationRow } from './ViolationRow';

const { getViolationList } = callsOf(violationOperations);

/** All that the user has been punished for. */
export default class OwnViolationsPage extends PageBase {
  private readonly list = new PagedList<Violation>({
    pageSize: 12,
    // Translates between the names of the list and those of the server: `pageNum` goes out as
    // `curr_page`, and the answer's `list` comes back as `rows`.
    load: async ({ pageNum, pageSize }) => {
      const { list, total } = await getViolationList({ curr_page: pageNum, page_size: pageSize });
      return { rows: list, total };
    },
  });

  override componentDidMount() {
    // No query belongs to this list, so `refresh` starts it where the filtered lists use `show`.
    this.list.refresh();
  }

  override render() {
    return (
      <SalesPage title="违规记录" style={{ backgroundColor: colors.white }}>
        <SalesList
          list={this.list}
          emptyText="暂无违规记录"
          loadAllText="已加载到底"
          ItemSeparatorComponent={null}
          contentContainerStyle={{ paddingTop: 8 }}
          renderItem={({ item: { punish_level_name, op_date = '', punish_reason = '' } }) => (
            <ViolationRow
              title={punish_level_name}
              subtitle={op_date}
              description={`原因:${punish_reason}`}
            />
          )}
        />
      </SalesPage>
    );
  }
}
