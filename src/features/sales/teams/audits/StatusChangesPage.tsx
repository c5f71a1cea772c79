import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { type AuditListParams, AuditListView, managerTabs } from './AuditListView';
import { auditOperations } from './operations';
import { type StatusChange, stateOfChange } from './records';

const { managerStatusCheckList, salerCheckStatusList } = callsOf(auditOperations);

const salespersonTabs = [
  { title: '全部', status: 0 },
  { title: '待审核', status: 1 },
  { title: '已通过', status: 3 },
  { title: '驳回', status: 2 },
  { title: '撤回', status: 4 },
];

/** Requests to change merchants' business status. */
export default class StatusChangesPage extends PageBase<AuditListParams> {
  private readonly isManager = Boolean(sessionInfo.app.isManager);
  private readonly list = new PagedList<StatusChange, number>({
    idOf: ({ id }) => id,
    load: ({ offset, pageSize: limit }, status) =>
      this.isManager
        ? managerStatusCheckList({ offset, limit, op_status: status })
        : salerCheckStatusList({ offset, limit, audit_status: status }),
  });

  private readonly open = (checkData: StatusChange) => this.goPage('CheckDetail', { checkData });

  override render() {
    return (
      <AuditListView
        params={this.params}
        tabs={this.isManager ? managerTabs : salespersonTabs}
        list={this.list}
        rowOf={change => ({
          name: change.company_name,
          state: stateOfChange(change, this.isManager),
          kind: change.crm_type_name,
          reason: change.reason,
        })}
        onOpen={this.open}
      />
    );
  }
}
