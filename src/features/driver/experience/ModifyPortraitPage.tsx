import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { FormPage } from '#/shell/driver/FormPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { StoredPhotos } from '#/shell/driver/photos/StoredPhotos';
import { devicePosition } from '#/shell/driver/position';
import { Form } from '#/ui/common/forms';
import { KZModal } from '#/ui/common/KZModal';
import { confirm } from '#/ui/common/popups/confirm';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { ListItem } from '#/ui/common/rows/ListItem';
import { operations } from './operations';
import type { PortraitField } from './records';

const { getExperienceModify, getFiledValue } = callsOf(operations);

/** Of the store for these photos. */
const STORE_CODE = '300';
/** The service puts the emptiness in place of what it knows. */
const NOTHING_SAID = '您还没有填写任何信息，提交后原有信息将被清空。确定要提交吗？';

interface State {
  /** What is sent: a typed text, or the values of a choice. */
  content: string;
  chosenLabel: string;
  photos: string[];
}

/** Corrects one thing that is known of a store. */
export default class ModifyPortraitPage extends PageBase<PageParams, State> {
  override state: State = { content: '', chosenLabel: '', photos: [] };

  private readonly portrait = new Answer(async () => (await getExperienceModify(this.params)) ?? {}, true);

  override componentDidMount() {
    this.keepState(`portrait ${JSON.stringify(this.params)}`, 'content', 'chosenLabel', 'photos');
    this.portrait.refresh();
  }

  private readonly type = (content: string) => this.setState({ content });

  private async choose({ name, selectInformation = [] }: PortraitField, cols: number) {
    const choice = await KZModal.popupPicker({ title: name, cols, data: selectInformation });
    if (!choice) return;
    const chosen = choice[1].filter(item => item !== undefined);
    this.setState({
      content: chosen.map(({ value }) => value).join(','),
      chosenLabel: chosen.map(({ label }) => label).join('-'),
    });
  }

  private readonly submit = async () => {
    const { content: modifyContent, photos: imageList } = this.state;
    if (isEmpty(modifyContent) && imageList.length === 0 && !(await confirm(NOTHING_SAID))) return;
    const { lng: longitude, lat: latitude } = await devicePosition();
    const change = { modifyContent, imageList, longitude, latitude };
    await getFiledValue({ ...this.params, ...change });
    await nativeBridge.showToast('提交成功');
    this.finishPage();
  };

  private renderField(field: PortraitField) {
    const { content, chosenLabel, photos } = this.state;
    const { name, type } = field;
    const label = <Text style={styles.label}>{name}</Text>;
    switch (type) {
      case 'textInput':
        return <Form.TextInput title={name} placeholder="请输入" value={content} onChange={this.type} />;
      case 'textArea':
        return (
          <View style={styles.block}>
            {label}
            <Form.TextArea
              showIcon={false}
              maxLength={50}
              placeholder="请输入"
              value={content}
              onGetText={this.type}
            />
          </View>
        );
      case 'textSelectOne':
        return (
          <ListItem
            title={name}
            clickable
            value={chosenLabel}
            placehold="请输入"
            onPress={() => this.choose(field, 1)}
          />
        );
      case 'textSelectTwo':
        return <ListItem title={name} clickable value={chosenLabel} onPress={() => this.choose(field, 2)} />;
      case 'image':
        return (
          <View style={styles.block}>
            {label}
            <StoredPhotos
              album
              code={STORE_CODE}
              most={1}
              photos={photos}
              onChange={photos => this.setState({ photos })}
            />
          </View>
        );
      default:
        return null;
    }
  }

  override render() {
    const { content, photos } = this.state;
    return (
      <FormPage
        title={this.portrait.value?.titleName}
        hasInput={content !== '' || photos.length > 0}
        onSubmit={this.submit}
        answer={this.portrait}
      >
        {({ changeInformation = {} }) => this.renderField(changeInformation)}
      </FormPage>
    );
  }
}

const styles = CStyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: '$container_bg_color' },
  label: { fontSize: 16, fontWeight: 'bold', color: '$text_color' },
});
