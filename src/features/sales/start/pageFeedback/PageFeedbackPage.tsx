import { isEmpty } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { Item } from '#/ui/sales/formRows/Item';
import { FormPage } from '../../blocks/formRows/FormPage';
import { ImageUpView } from '../../blocks/formRows/ImageUpView';
import { InputView } from '../../blocks/formRows/InputView';
import { pageFeedbackOperations } from './operations';

const { pageFeedback } = callsOf(pageFeedbackOperations);

const invitation =
  '功能不好用？页面不好看？商户质量有问题？......畅所欲言，想说啥说啥~ 您的反馈很可能就在某一天成为系统的一个功能呦!';

interface Params {
  title: string;
  pageSign: string;
}

interface State {
  content: string;
  /** Ids of the stored pictures. */
  images: string[];
}

/** Takes a complaint about a page of the app. */
export default class PageFeedbackPage extends PageBase<Params, State> {
  override state: State = { content: '', images: [] };

  private readonly pageName = this.getParam('title');

  override componentDidMount() {
    this.keepState(`complaint about ${this.pageName}`);
  }

  private readonly submit = async () => {
    const { content, images } = this.state;
    await pageFeedback({
      page_sign: this.getParam('pageSign'),
      page_name: this.pageName,
      content,
      image_urls: images,
    });
    nativeBridge.showToast('提交成功', 'success');
    this.finishPage();
  };

  override render() {
    const { content, images } = this.state;
    return (
      <FormPage
        title="我要吐槽"
        hasInput={!isEmpty(content) || !isEmpty(images)}
        isComplete={!isEmpty(content) && !isEmpty(images)}
        onSubmit={this.submit}
      >
        <Item title="问题界面" value={this.pageName} />
        <InputView
          title="问题描述"
          must
          placeholder={invitation}
          value={content}
          onChange={text => this.setState({ content: text })}
        />
        <ImageUpView
          title="槽点图片"
          must
          maxCount={9}
          value={images}
          onChange={ids => this.setState({ images: ids })}
        />
      </FormPage>
    );
  }
}
