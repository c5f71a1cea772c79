import type { Id } from '#/platform/navigation';
import { Clipboard } from '#/platform/ui/clipboard';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { ClaimView } from './ClaimView';
import { dropProtectOperations } from './operations';
import type { DropProtectTodo } from './records';

const { getDropProtectTask } = callsOf(dropProtectOperations);

interface Params {
  companyId: Id;
}

/** Leads a salesperson to a merchant that is protected from being taken on at once. */
export default class DropProtectClaimPage extends PageBase<Params> {
  private readonly load = async () => {
    const { toast: told } = this.claim.value ?? {};
    const claim = await getDropProtectTask({ company_id: this.getParam('companyId') });
    if (claim.toast && claim.toast !== told) nativeBridge.showToast(claim.toast);
    return claim;
  };
  private readonly claim = new Answer(this.load);

  override componentDidMount() {
    this.claim.refresh();
  }

  private readonly press = (todo: DropProtectTodo) => {
    this.clickTrace(salesClickIds.ViewDropProtectClaim.taskBtn, { button_name: todo.drop_leaf_title });
    if (todo.click_action !== 'copy') {
      this.serverNavigate(todo, 'V-IRE');
      return;
    }
    Clipboard.setString(todo.data?.sale_code ?? '');
    nativeBridge.showToast('销售码复制成功');
  };

  override render() {
    return (
      <PageView>
        <NavigationBar title="掉落保护商户认领" />
        <PageScroll>
          <AnswerView answer={this.claim}>
            {claim => <ClaimView claim={claim} onPress={this.press} />}
          </AnswerView>
        </PageScroll>
      </PageView>
    );
  }
}
