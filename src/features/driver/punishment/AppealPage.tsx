import { isEmpty } from '#/platform/functions';
import type { Id, PageParams } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { FormPage } from '#/shell/driver/FormPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { StoredPhotos } from '#/shell/driver/photos/StoredPhotos';
import { Form } from '#/ui/common/forms';
import { DisableMask } from '#/ui/common/layout/DisableMask';
import { confirm } from '#/ui/common/popups/confirm';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { operations } from './operations';
import type { AppealNode } from './records';
import { sendAppeal } from './sendAppeal';

const { getAppealNodeDetail } = callsOf(operations);

const READ_ONLY = '0';
const NOTHING_SAID = '您还没有填写申诉详情或上传图片，提交后不能再修改。确定要提交吗？';

interface Params extends PageParams {
  appealNumber?: string;
  nodeId?: Id;
  childrenNodeId?: Id;
}

interface State {
  /** In place of the text that is stored. */
  content?: string;
  /** What the driver has added. */
  picurls: string[];
}

/** The driver's objection to a penalty, in words and photos. */
export default class AppealPage extends PageBase<Params, State> {
  override state: State = { picurls: [] };

  private readonly node = new Answer(async () => (await getAppealNodeDetail(this.params)) ?? {});

  override componentDidMount() {
    const step = this.getParam(['appealNumber', 'nodeId', 'childrenNodeId']);
    this.keepState(`appeal ${step}`, 'content', 'picurls');
    this.node.refresh();
  }

  private get content() {
    return this.state.content ?? this.node.value?.content ?? '';
  }

  private readonly submit = async () => {
    const [appealNumber, nodeId, childrenNodeId] = this.getParam([
      'appealNumber',
      'nodeId',
      'childrenNodeId',
    ]);
    const { content } = this;
    const { picurls } = this.state;
    if (isEmpty(content) && picurls.length === 0 && !(await confirm(NOTHING_SAID))) return;
    await sendAppeal({ appealNumber, nodeId, childrenNodeId, content, picurls }, '申诉');
    await this.node.reload();
  };

  override render() {
    const { content, picurls } = this.state;
    const isOpen = this.node.value?.status !== READ_ONLY;
    return (
      <FormPage
        title="我要申诉"
        hasInput={isOpen && (!isEmpty(content) || picurls.length > 0)}
        canSubmit={isOpen}
        onSubmit={this.submit}
        answer={this.node}
      >
        {this.renderNode}
      </FormPage>
    );
  }

  private readonly renderNode = (node: AppealNode) => {
    const { picurls } = this.state;
    const isReadOnly = node.status === READ_ONLY;
    return (
      <>
        <View style={styles.block}>
          <Text style={styles.label}>请填写申诉详情</Text>
          <DisableMask disable={isReadOnly} maskOpacity={0.2}>
            <Form.TextArea
              showIcon={false}
              maxLength={200}
              placeholder={node.contentName ?? '请输入'}
              // What was typed is none of it where another appeal was taken.
              value={isReadOnly ? node.content : this.content}
              onGetText={content => this.setState({ content })}
            />
          </DisableMask>
        </View>
        <Form.Card title="上传图片 (非必填)" showTag={false} showLine={false} style={styles.photos}>
          {isReadOnly ? (
            <StoredPhotos photos={node.appealUrls ?? []} />
          ) : (
            <StoredPhotos photos={picurls} most={3} onChange={picurls => this.setState({ picurls })} />
          )}
        </Form.Card>
      </>
    );
  };
}

const styles = CStyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: '$container_bg_color' },
  label: { fontSize: 16, fontWeight: 'bold', color: '$text_color' },
  photos: { marginTop: 8, paddingRight: 16, paddingBottom: 4 },
});
