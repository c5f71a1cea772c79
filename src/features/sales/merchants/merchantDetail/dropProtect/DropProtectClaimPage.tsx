import type { Id } from '#/platform/navigation';
import { Clipboard } from '#/platform/ui/clipboard';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { RefreshControl, ScrollView } from '#/ui/common/primitives';
import { ClaimView } from './ClaimView';
import { dropProtectOperations } from './operations';
import type { DropProtectClaim, DropProtectTodo } from './records';

const { getDropProtectTask } = callsOf(dropProtectOperations);

interface Params {
  companyId?: Id;
}

interface State {
  claim?: DropProtectClaim;
  isRefreshing: boolean;
}

/** Leads a salesperson to a merchant that is protected from being taken on at once. */
export default class DropProtectClaimPage extends PageBase<Params, State> {
  override state: State = { isRefreshing: false };

  /** What was told last, so that it isn't told again each time the page shows. */
  private toast?: string;
  private newest = 0;

  override componentDidMount() {
    // What is done on other pages shows when the salesperson comes back.
    this.whenShown(this.load);
  }

  private readonly load = async () => {
    this.newest += 1;
    const load = this.newest;
    try {
      const claim = await getDropProtectTask({ company_id: this.getParam('companyId') });
      if (load !== this.newest) return;
      this.setState({ claim });
      if (claim.toast && claim.toast !== this.toast) nativeBridge.showToast(claim.toast);
      this.toast = claim.toast;
    } catch (failure) {
      reportFault(failure);
    }
  };

  private readonly refresh = async () => {
    this.setState({ isRefreshing: true });
    await this.load();
    this.setState({ isRefreshing: false });
  };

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
    const { claim, isRefreshing } = this.state;
    return (
      <PageView safe>
        <NavigationBar title="掉落保护商户认领" />
        <ScrollView refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={this.refresh} />}>
          {claim && <ClaimView claim={claim} onPress={this.press} />}
        </ScrollView>
      </PageView>
    );
  }
}
