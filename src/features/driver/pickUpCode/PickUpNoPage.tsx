import { createRef } from 'react';
import type { TextInput as Input } from 'react-native';
import { imgUrl } from '#/platform/images';
import type { PageParams } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { loading } from '#/shell/common/loading';
import { subjectOf } from '#/shell/common/subject';
import { submitAdditionalTask } from '#/shell/driver/additionalTask/submitAdditionalTask';
import { cardIds } from '#/shell/driver/cardIds';
import { FormPage } from '#/shell/driver/FormPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, FastImage, Text, TextInput, TouchableOpacity, View } from '#/ui/common/primitives';
import { operations } from './operations';

const { getPickUpNoMessage, submitPickUpNo } = callsOf(operations);

/** Takes the code with which a merchant confirms that he gives his goods to the driver. */
export default class PickUpNoPage extends PageBase<PageParams, { code: string }> {
  override state = { code: '' };
  private readonly field = createRef<Input>();

  /** A driver who has the code can enter it without. */
  private readonly holder = new Answer(async () => (await getPickUpNoMessage(this.params)) ?? {}, true);

  override componentDidMount() {
    this.keepState(`pick-up code ${JSON.stringify(subjectOf(this.params, cardIds))}`);
    this.keepFresh(this.holder);
    this.holder.refresh();
  }

  private readonly submit = async () => {
    const { code } = this.state;
    if (!code) {
      nativeBridge.showToast('请输入取货码');
      return;
    }
    if (this.holder.isLoading) await loading.during(this.holder.ended);
    await submitAdditionalTask({
      params: this.params,
      // The service wants back what came with the merchant.
      form: { deliveryCode: code, business: this.holder.value?.business ?? {} },
      position: 'context',
      send: submitPickUpNo,
      page: this.props.navigation,
    });
  };

  override render() {
    const { code } = this.state;
    const { customerName, customerPhone, helpUrl } = this.holder.value ?? {};
    return (
      <FormPage title="取货码交接" submitText="确认" hasInput={code !== ''} onSubmit={this.submit}>
        <View style={styles.page}>
          <View style={styles.notice}>
            <FastImage style={styles.noticeIcon} source={{ uri: imgUrl('common/icon_notice', false) }} />
            <Text style={styles.noticeText}>
              请联系商户去<Text style={styles.path}>Fenmarl商城APP/小程序-我的-我的取货码</Text>提供取货码
            </Text>
          </View>
          <Text style={[styles.row, styles.label]}>
            商户名称:<Text style={styles.name}>{customerName}</Text>
          </Text>
          <TouchableOpacity
            activeOpacity={1}
            accessible={false}
            style={[styles.row, styles.codeRow]}
            onPress={() => this.field.current?.focus()}
          >
            <Text style={styles.label}>取货码</Text>
            <TextInput
              ref={this.field}
              style={styles.input}
              keyboardType="number-pad"
              maxLength={11}
              placeholder="联系商户获取后输入"
              value={code}
              // Asked only with the code, a refusal would be told in place of what is wrong with that.
              onFocus={() => this.holder.isKnown || this.holder.refresh()}
              onChangeText={text => this.setState({ code: text })}
            />
            <TouchableOpacity
              accessibilityLabel="联系商户"
              hitSlop={12}
              onPress={() =>
                this.serverJumpTo({ actionType: 'call', actionContent: { phone: customerPhone } })
              }
            >
              <FastImage style={styles.phone} source={{ uri: imgUrl('common/icon_phone') }} />
            </TouchableOpacity>
          </TouchableOpacity>
          <Text
            style={[styles.row, styles.help]}
            onPress={() => this.serverJumpTo({ actionType: 'page', actionContent: helpUrl })}
          >
            {'商户找不到码？点我看流程~~'}
          </Text>
        </View>
      </FormPage>
    );
  }
}

const line = { borderColor: '$border_color', borderTopWidth: 1 } as const;

const styles = CStyleSheet.create({
  page: { backgroundColor: '$container_bg_color' },
  notice: { flexDirection: 'row', padding: 12, backgroundColor: '$page_bg_color' },
  noticeIcon: { width: 16, height: 16, marginTop: 2, marginRight: 6 },
  noticeText: { flex: 1, fontSize: 14, lineHeight: 20, color: '$text_color_secondary' },
  path: { color: '$error_color' },
  row: { marginHorizontal: 12, paddingVertical: 16 },
  label: { fontSize: 16, color: '$text_color' },
  name: { fontWeight: 'bold' },
  codeRow: { flexDirection: 'row', alignItems: 'center', gap: 12, ...line },
  input: { flex: 1, minWidth: 0, height: 32, fontSize: 16, color: '$text_color' },
  phone: { width: 20, height: 20 },
  help: { fontSize: 14, color: '$waiting_color', ...line },
});
