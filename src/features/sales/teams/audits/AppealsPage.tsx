/*
 * Lists appeals by status and opens one in the detail page. The role decides both which service
 * call fills the list and which tabs are offered, while `AuditListView` draws the rows and asks
 * the list for the status of the chosen tab.
 */
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { type AuditListParams, AuditListView, managerTabs } from './AuditListView';
import { auditOperations } from './operations';
import { type Appeal, stateOfAppeal } from './records';

const { managerGetAppealList, salerGetAppealList } = callsOf(auditOperations);

/**
 * Only salespeople get the tab of withdrawn appeals; the other tabs are shared with managers.
 */
const salespersonTabs = [...managerTabs, { title: '撤回', status: 3 }];

/** Appeals against changes of merchants' business status. */
export default class AppealsPage extends PageBase<AuditListParams> {
  private readonly isManager = Boolean(sessionInfo.app.isManager);
  private readonly list = new PagedList<Appeal, number>({
    // The status passed to `list.show` arrives as the second argument of `load`, here `op_status`.
    idOf: ({ id }) => id,
    load: ({ offset, pageSize: limit }, op_status) =>
      (this.isManager ? managerGetAppealList : salerGetAppealList)({ op_status, limit, offset }),
  });

  private readonly open = ({ id }: Appeal) => this.goPage('CheckDetail', { checkId: id, isAppeal: true });

  override render() {
    return (
      <AuditListView
        params={this.params}
        tabs={this.isManager ? managerTabs : salespersonTabs}
        list={this.list}
        rowOf={appeal => ({
          name: appeal.company_name,
          state: stateOfAppeal(appeal),
          kind: appeal.close_type_name,
          reason: appeal.reason,
        })}
        onOpen={this.open}
      />
    );
  }
}
