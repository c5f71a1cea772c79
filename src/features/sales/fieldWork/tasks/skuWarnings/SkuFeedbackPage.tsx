import { StyleSheet, Text, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { VisitPhotoPicker } from '#/shell/sales/photos/VisitPhotoPicker';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { ScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Form } from '#/ui/sales/Form';
import { Item } from '#/ui/sales/formRows/Item';
import { taskOperations } from '../operations';
import { reasonKinds, reasonOptions } from '../reasons';
import { merchantTasks } from '../shared/MerchantTasks';
import type { SkuTask } from '../shared/records';
import { SkuRow } from './SkuRow';

const { getSkuSubmitDetail, doSubmitSkuReason } = callsOf(taskOperations);

const MIN_LENGTH = 5;

interface Params {
  itemDetail?: SkuTask;
}

interface State {
  /** The code of the chosen reason. */
  reason?: string;
  content: string;
  /** The ids of the stored photos. */
  urls: string[];
}

/** Says at length, and with photos, why a merchant has stopped buying something. */
export default class SkuFeedbackPage extends PageBase<Params, State> {
  override state: State = { content: '', urls: [] };

  private readonly task: SkuTask = this.getParam('itemDetail') || {};

  private readonly reasons = new Answer(
    async () => (await getSkuSubmitDetail({ id: this.task.id })).submitReason,
    true,
  );

  override componentDidMount() {
    this.keepState(`feedback on task ${this.task.id}`, 'reason', 'content', 'urls');
    this.keepFresh(this.reasons);
    this.reasons.refresh();
  }

  private readonly submit = submitOnce(async () => {
    const { id, company_id = '' } = this.task;
    const { reason, content, urls } = this.state;
    const { sales_id } = sessionInfo.app;
    const feedback = { desc: content, submit_reason: reason, images: urls };
    await doSubmitSkuReason({ company_id, id, ...feedback, op_id: sales_id });
    merchantTasks.opened(company_id)?.reGetTask();
    await nativeBridge.showToast('已提报成功', 'success');
    this.finishPage();
  });

  override render() {
    const { reason: chosen = '', content, urls } = this.state;
    const { value: reasons = reasonKinds.sku.reasons } = this.reasons;
    // The service's list may lack what was chosen before it was here.
    const reason = reasons[chosen] === undefined ? undefined : chosen;
    const isComplete = reason !== undefined && content.trim() !== '' && content.length >= MIN_LENGTH;
    return (
      <SalesPage
        title="提交反馈"
        hasInput={reason !== undefined || content.trim() !== '' || urls.length > 0}
        leaveTitle="确定要放弃反馈？"
      >
        <ScrollView>
          <View style={styles.part}>
            <SkuRow task={this.task} />
          </View>
          <View style={styles.part}>
            <Item
              title="反馈类型"
              value={reason === undefined ? '请选择' : reasons[reason]}
              valueType={reason === undefined ? 'cool' : 'primary'}
              showArrow
              cols={1}
              pickerData={reasonOptions(reasons)}
              pickerValue={reason}
              onPickerOk={([code]) => this.setState({ reason: String(code) })}
            />
          </View>
          <View style={[styles.part, styles.form]}>
            <Text style={styles.heading}>请填写问题描述</Text>
            <Form.TextArea
              value={content}
              maxLength={200}
              placeholder="请输入5-200个字的内容"
              showIcon={false}
              onGetText={text => this.setState({ content: text })}
            />
            <VisitPhotoPicker
              value={urls}
              onChange={ids => this.setState({ urls: ids })}
              delTip="确定要删除照片？"
              showDesc={false}
            />
            <Button type="primary" disabled={!isComplete} onPress={this.submit}>
              提交
            </Button>
          </View>
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  part: { marginTop: 15 },
  form: { gap: 16, padding: 16, backgroundColor: colors.white },
  heading: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
});
