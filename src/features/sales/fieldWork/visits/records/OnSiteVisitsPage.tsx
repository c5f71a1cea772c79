import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { useLoadStatus } from '#/ui/common/list/StateFlatList';
import { popupFunctions } from '#/ui/common/popups/popupFunctions';
import { Button } from '#/ui/sales/Button';
import { merchantTasks } from '../../tasks/shared/MerchantTasks';
import { RecordListView } from './RecordListView';

interface Params {
  companyId: Id;
}

/** The visits to a merchant on site; who has none yet gets his first one from here. */
export default class OnSiteVisitsPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly tasks = merchantTasks.of(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.keepFresh(this.merchant.detail);
      this.merchant.visitList.refresh();
      this.merchant.fetchInfoOnce();
      this.tasks.fetchTaskList();
    });
  }

  private readonly visit = submitOnce(async () => {
    await this.tasks.fetchTaskListOnce();
    const { reviewWarning } = this.tasks;
    if (reviewWarning) popupFunctions.alert('任务未完成！', reviewWarning, [{ text: '知道了' }]);
    else this.goPage('ViewVisitHome', { companyId: this.companyId });
  });

  override render() {
    return (
      <RecordListView
        title="上门拜访记录"
        emptyText="暂无上门拜访"
        list={this.merchant.visitList}
        onOpen={({ id }) => this.goPage('VisitDetail', { visitId: id, companyId: this.companyId })}
      >
        <FirstVisitButton merchant={this.merchant} onPress={this.visit} />
      </RecordListView>
    );
  }
}

interface ButtonProps {
  merchant: MerchantStore;
  onPress: () => void;
}

const FirstVisitButton = observer(({ merchant, onPress }: ButtonProps) => {
  const { adapter } = merchant.visitList;
  const isKnownEmpty = useLoadStatus(adapter) === 'loadAll' && adapter.isEmpty;
  if (!isKnownEmpty || merchant.isPublic || sessionInfo.app.isManager) return null;
  return (
    <Button type="primary" style={styles.button} onPress={onPress}>
      新增上门拜访
    </Button>
  );
});

const styles = StyleSheet.create({ button: { margin: 16 } });
