import { StyleSheet, Text, View } from 'react-native';
import { submitOnce } from '#/shell/common/submitOnce';
import { isEmail } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { confirm } from '#/ui/common/popups/confirm';
import { TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { lockPriceOperations } from './operations';

const { lockPriceExport } = callsOf(lockPriceOperations);

/** Has the reports of a manager's merchants sent to him as a table. */
export default class SendEmailPage extends PageBase<object, { email: string }> {
  override state = { email: '' };

  private readonly send = submitOnce(async () => {
    const { email } = this.state;
    if (!(await confirm(`确认将文稿发送至\n${email}？`, { yes: '发送' }))) return;
    await lockPriceExport({ email });
    nativeBridge.showToast('发送成功', 'success');
    this.finishPage();
  });

  override render() {
    const { email } = this.state;
    const isValid = isEmail(email);
    return (
      <SalesPage
        title="发送邮箱"
        style={styles.white}
        right="发送"
        isRightDisabled={!isValid}
        onPressRight={this.send}
      >
        <Text style={styles.note}>预计需要5分钟后送达邮箱</Text>
        <View style={styles.row}>
          <Text style={styles.label}>邮箱地址</Text>
          <TextInput
            autoFocus
            value={email}
            placeholder="请输入"
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            style={styles.input}
            onChangeText={text => this.setState({ email: text })}
          />
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  note: { paddingVertical: 10, paddingHorizontal: 16, fontSize: 12, color: colors.grey },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  label: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  input: {
    flex: 1,
    height: 48,
    marginLeft: 16,
    fontSize: 14,
    textAlign: 'right',
    color: colors.ink,
  },
});
