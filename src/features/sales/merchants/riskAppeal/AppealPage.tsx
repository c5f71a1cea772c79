import { StyleSheet, Text } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { commonStyles } from '#/ui/sales/commonStyles';
import { Item } from '#/ui/sales/formRows/Item';
import { FieldCard } from '../../blocks/formRows/FieldCard';
import { FormPage } from '../../blocks/formRows/FormPage';
import { InputView } from '../../blocks/formRows/InputView';
import { merchantOf } from '../merchantDetail/shared/merchants';
import { riskAppealOperations } from './operations';
import type { AppealConfig } from './records';
import { VideoUploader } from './VideoUploader';

const { goToLitigation, submitLitigation } = callsOf(riskAppealOperations);

const MAX_LENGTH = 200;

interface Params {
  company_id: Id;
}

interface State {
  config: AppealConfig;
  /** The ids of the stored videos, for each kind that is wanted. */
  videos: string[][];
  description: string;
}

/** Appeals against the restrictions of a merchant, with videos and a description. */
export default class AppealPage extends PageBase<Params, State> {
  override state: State = { config: {}, videos: [], description: '' };

  private readonly companyId = this.getParam('company_id');
  private readonly merchant = merchantOf(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['company_id']);
  }

  private readonly load = async () => {
    const config = await goToLitigation({ company_id: this.companyId });
    const { content_type_video: wanted = [] } = config;
    // Another appeal of the merchant can want other videos.
    const name = `appeal ${this.companyId} ${wanted.map(({ item_id }) => item_id)}`;
    this.setState({ config, videos: wanted.map(() => []) }, () =>
      this.keepState(name, 'videos', 'description'),
    );
  };

  private get isComplete() {
    const { config, videos, description } = this.state;
    const wantsText = !isEmpty(config.content_type_text);
    const isDescribed = !isEmpty(description) && description.length <= MAX_LENGTH;
    return (
      (videos.length > 0 || wantsText) && videos.every(ids => ids.length > 0) && (!wantsText || isDescribed)
    );
  }

  private readonly submit = async () => {
    const { config, videos, description } = this.state;
    await submitLitigation({
      company_id: this.companyId,
      content: (config.content_type_text ?? []).map(({ item_id }) => ({ item_id, title: description })),
      video: (config.content_type_video ?? []).map(({ item_id }, index) => ({
        content: videos[index],
        item_id,
      })),
    });
    nativeBridge.showToast('提交成功', 'success');
    // What his own page offers has changed.
    this.merchant.fetchConfig();
    this.finishPage('ViewRiskManagementList', { company_id: this.companyId });
  };

  private readonly renderForm = () => {
    const { config, videos, description } = this.state;
    return (
      <>
        <Item title="风控限制" labelLines={0} value={config.action_name?.join('、')} />
        <FieldCard title="申诉凭证">
          {config.content_type_video?.map(({ item_id }, index) => (
            <VideoUploader
              key={item_id}
              value={videos[index]}
              onChange={ids =>
                this.setState({ videos: videos.map((held, at) => (at === index ? ids : held)) })
              }
            />
          ))}
          <Text style={[commonStyles.subText, styles.hint]}>上传视频需包含门脸和店内环境</Text>
        </FieldCard>
        {!isEmpty(config.content_type_text) && (
          <InputView
            title="申诉描述"
            maxLength={MAX_LENGTH}
            placeholder="请填写销售风控申诉描述"
            value={description}
            onChange={text => this.setState({ description: text })}
          />
        )}
      </>
    );
  };

  override render() {
    const { videos, description } = this.state;
    return (
      <FormPage
        title="风控申诉"
        submitText="提交申诉"
        load={this.load}
        hasInput={videos.flat().length > 0 || !isEmpty(description)}
        isComplete={this.isComplete}
        onSubmit={this.submit}
      >
        {this.renderForm}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({ hint: { marginTop: 12 } });
