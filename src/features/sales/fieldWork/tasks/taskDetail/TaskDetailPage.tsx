import { StyleSheet, View } from 'react-native';
import { on } from '#/platform/events';
import { same } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Button } from '#/ui/sales/Button';
import type { TaskInfo, TaskTool } from '../records';
import { merchantTasks } from '../shared/MerchantTasks';
import { COUPON_TOOL, TaskContent } from './TaskContent';
import { TaskForm } from './TaskForm';

/** Tells who waits for it when the task is done, or the store's information was submitted for it. */
interface Params extends Answers<true> {
  companyId: Id;
  taskId: Id;
}

/** A task of the task centre: the salesperson goes to what does it, and says that it is done. */
export default class TaskDetailPage extends PageBase<Params> {
  // Pages that come back to this one by its name bring parameters of their own, without a task.
  private readonly companyId = this.getParam('companyId');
  private readonly form = new TaskForm(this.companyId, this.getParam('taskId'));
  private readonly list = new PagedList<TaskInfo>({
    end: 'first answer',
    load: async () => [await this.form.fetchInfo()],
  });
  /** The salesperson has left for the goods whose prices he can change. */
  private isAdjusting = false;

  override componentDidMount() {
    this.checkParams(['companyId', 'taskId'], () => {
      const { form } = this;
      this.keepInput(
        `task ${this.getParam('taskId')} of ${this.companyId}`,
        () => (form.hasInput ? form.taskForm : {}),
        form.updateForm,
      );
      form.recallCoupons();
      this.list.refresh();
      this.whenShown(() => {
        this.isAdjusting = false;
      });
      this.untilUnmount(on('adjustPriceSuccess', this.returnFromPrices));
    });
  }

  private readonly returnFromPrices = ({ company_id }: { company_id?: number | string }) => {
    if (this.isAdjusting && same(company_id, this.companyId))
      this.props.navigation.backTo('ViewTaskComplete', { taskId: this.getParam('taskId') });
  };

  private readonly openTool = async ({ click_url, click_params = {} }: TaskTool) => {
    const { company_id: companyId, has_order } = click_params;
    if (click_url === 'v-ire/ViewPriceSearchList') {
      this.isAdjusting = true;
      this.goPage('ViewPriceSearchList', click_params);
    } else if (click_url === COUPON_TOOL) {
      if (await this.askPage('ViewCouponSend', { ...click_params, companyId })) this.form.couponsSent();
    } else if (click_url === 'V-IRE/ViewEditStoreInfo') {
      if (await this.askPage('ViewEditStoreInfo', { companyId, has_order })) this.tellAsker(true);
    } else {
      this.serverNavigate({ click_url, click_params: { ...click_params, companyId } });
    }
  };

  private readonly submit = submitOnce(async () => {
    if (!(await this.form.completeTask())) return;
    merchantTasks.opened(this.companyId)?.reGetTask();
    this.tellAsker(true);
    await nativeBridge.showToast('任务完成', 'success');
    this.finishPage();
  });

  override render() {
    const { isInProgress, hasQuestions } = this.form;
    return (
      <SalesPage safe title={isInProgress ? '提交任务' : '任务详情'} hasInput={this.form.hasInput}>
        <SalesList
          list={this.list}
          renderItem={() => <TaskContent form={this.form} openTool={this.openTool} />}
        />
        {isInProgress && hasQuestions && (
          <View style={styles.footer}>
            <Button type="primary" onPress={this.submit}>
              确定
            </Button>
          </View>
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ footer: { padding: 16 } });
