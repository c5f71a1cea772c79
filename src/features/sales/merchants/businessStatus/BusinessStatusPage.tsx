/*
 * Shows a merchant's status with a button to the fitting form, and below it the requests to change
 * that status, split over tabs. The status comes from the `tags` answer of the merchant's record,
 * which is refreshed on opening. The active tab picks an entry of `histories`, which knows how to
 * load its requests and how to revoke one. Changing the tab or revoking a request gives the lower
 * `AnswerView` a new key, and that makes it load again.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { STORE_STATUS } from '#/ui/sales/cards/StoreListCard/records';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { Tabs } from '#/ui/sales/Tabs';
import { BottomBtn } from '../../blocks/BottomBtn';
import type { CompanyDetailRecord } from '../merchantDetail/shared/companyDetail';
import { merchantOf } from '../merchantDetail/shared/merchants';
import { TagRow } from '../merchantDetail/shared/TagRow';
import { HistoryTimeline } from './HistoryTimeline';
import { type HistoryEntry, histories } from './histories';

const VALID = 1;
/** Only the merchant himself ends this. */
const PAUSED = -3;

interface Params {
  companyId: Id;
}

interface State {
  /**
   * An index into `histories`, used for the tabs, for loading and for revoking.
   */
  active: number;
  /** Counts how often the history was loaded anew. */
  version: number;
}

/** A merchant's business status, and who has asked to change it. */
export default class BusinessStatusPage extends PageBase<Params, State> {
  override state: State = { active: 0, version: 0 };

  /**
   * Has to stand before `merchant`, because fields are initialised in order and that one reads it.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.merchant.tags.refresh();
    });
  }

  /**
   * Counts from the latest state, so two reloads in quick succession still give two different
   * versions.
   */
  private readonly reload = () => this.setState(({ version }) => ({ version: version + 1 }));
  /**
   * Reads the active tab when it is called. The function itself stays the same for all tabs, so it
   * can't signal a change of tab; the key in `render` does.
   */
  private readonly load = () => histories[this.state.active].load(this.companyId);

  private readonly revoke = submitOnce(async ({ id }: HistoryEntry) => {
    // Taken before the question is asked, so the id goes to the history it came from even if the
    // tab changes meanwhile.
    const { revoke } = histories[this.state.active];
    if (!(await confirm('申请撤回后将不可恢复', { yes: '立即撤回', no: '再想想' }))) return;
    // If this fails, neither the toast nor the reload follows, and the entry stays as shown.
    await revoke(id);
    nativeBridge.showToast('申请已撤回', 'success');
    this.reload();
  });

  private readonly renderStatus = ({ comp_status }: CompanyDetailRecord) => {
    // An absent status would become NaN or 0 below, pass for an invalid one and offer to restore
    // the merchant.
    if (isEmpty(comp_status)) return null;
    const status = Number(comp_status);
    const isValid = status === VALID;
    // The status may come as text: '1' becomes 1 and leads to the report form, while any other,
    // such as -1 or -3, leads to the form for restoring.
    const openForm = () =>
      this.goPage(isValid ? 'ViewNewStoreStatusReport' : 'ViewStoreStatusReport', {
        companyId: this.companyId,
      });
    return (
      <TagRow
        type={isValid ? 'primary' : 'important'}
        tag={{ title: STORE_STATUS[status], tip: '营业状态', button: isValid ? '提报商户' : '申请恢复' }}
        tip={status === PAUSED ? <Text style={styles.paused}>停用门店请联系门店自行恢复</Text> : undefined}
        disabled={sessionInfo.app.isManager}
        onPress={openForm}
      />
    );
  };

  private readonly renderHistory = (entries: HistoryEntry[]) => {
    if (entries.length === 0) return <EmptyPlaceholder tip="暂无历史记录" />;
    // Relies on the history being ordered with the newest first. Only that entry can be revoked,
    // and only while it is open; the check above makes sure that it exists.
    const [newest] = entries;
    return (
      <>
        <ScrollView style={styles.history} contentContainerStyle={styles.entries}>
          <HistoryTimeline entries={entries} />
        </ScrollView>
        {newest.isOpen && <BottomBtn text="撤回申请" onPress={() => this.revoke(newest)} />}
      </>
    );
  };

  override render() {
    // Both go into the key of the history's view. Changing from tab 0 to tab 1 turns '0 0' into '1
    // 0', and a revocation there turns it into '1 1'; each time React drops the old view and
    // mounts a new one.
    const { active, version } = this.state;
    if (isEmpty(this.companyId)) return null;
    return (
      <SalesPage title="营业状态">
        <AnswerView answer={this.merchant.tags} height={60}>
          {this.renderStatus}
        </AnswerView>
        <View style={styles.tabs}>
          <Tabs
            tabs={histories}
            activeTab={active}
            visibleTabsCount={histories.length}
            onChange={(_, index) => this.setState({ active: index })}
          />
        </View>
        <AnswerView key={`${active} ${version}`} load={this.load}>
          {this.renderHistory}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  paused: { flexShrink: 1, fontSize: 12, color: '#F24724' },
  tabs: { marginTop: 12 },
  history: { flex: 1 },
  entries: { padding: 16, backgroundColor: colors.white },
});
