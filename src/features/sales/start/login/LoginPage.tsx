/*
 * Signs a user in and sends him on to the pledge, the choice of a position or straight to work.
 * The page first fills in the stored name and loads a captcha, whose key goes back to the service
 * with the text typed for it. The login request then either fails, which leads to a dialog or a
 * new captcha, or fills the session and goes on. All fields live in the component's state, and the
 * requests take their values from it when they start.
 */
import { createRef } from 'react';
import { Image, StyleSheet, Text, type TextInput, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { host } from '#/platform/host';
import { statusBarHeight } from '#/platform/screen';
import { getRecord, setRecord } from '#/platform/storage';
import { loading } from '#/shell/common/loading';
import { reportFault } from '#/shell/common/reportFault';
import { aesEncrypt, randomSalt } from '#/shell/common/salts';
import { submitOnce } from '#/shell/common/submitOnce';
import { scriptBuild } from '#/shell/sales/appVersion';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import type { GatewayError } from '#/shell/sales/request/answers';
import { type LoginAnswer, sessionInfo } from '#/shell/sales/session';
import { risk } from '#/telemetry/sales/tracerEvents';
import { ScrollView, TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { InputItem } from '#/ui/sales/InputItem';
import { helpPage, passwordPage } from './helpPages';
import { signInOperations } from './operations';
import { type Captcha, isRead } from './records';
import { saveRole } from './saveRole';

const { verifyCode, doLogin, getClauseInfo } = callsOf(signInOperations);

/**
 * Both constants are used twice: doLogin is told to ignore these codes, and refused() opens a
 * dialog of its own for them. A code added to one place only would be reported twice or not at
 * all.
 */
const LOCKED = 2001;
const WRONG_PASSWORD = [2005, 2032];

/** Who signed in last on this phone. */
const LAST_LOGIN = 'loginBean';

interface State {
  name: string;
  password: string;
  code: string;
  captcha: Captcha;
  build: string | number;
}

/** Signs a salesperson in with his name, his password and the text of a picture. */
export default class LoginPage extends PageBase<object, State> {
  override state: State = { name: '', password: '', code: '', captcha: {}, build: 1 };

  private readonly codeField = createRef<TextInput>();

  override componentDidMount() {
    nativeBridge.supportPan(false);
    // Not awaited, so a slow or failed read of the storage doesn't hold up the captcha.
    this.readStored().catch(reportFault);
    // A lost session opens a login in each module. Those below ask for a picture once somebody comes back to them.
    this.whenShown(() => this.props.navigation.isFocused() && this.loadCaptcha());
    // Loads only if no picture is there: a connection that comes back must not replace one whose
    // text is being typed.
    const loadMissing = (isConnected: boolean) => {
      if (isConnected && !this.state.captcha.verify_img) this.loadCaptcha();
    };
    this.untilUnmount(host.device.onConnection(loadMissing));
  }

  private async readStored() {
    this.setState({ build: await scriptBuild() });
    const last = await getRecord<{ userName?: string }>(LAST_LOGIN);
    // The read takes a while. A name typed in the meantime wins over the stored one.
    if (last?.userName) this.setState(({ name }) => ({ name: name || last.userName || '' }));
  }

  /** Keyboards add a blank to the words that they complete. */
  private get name() {
    return this.state.name.trim();
  }

  /**
   * Used when the page is shown, when the network returns, on a press on the picture and after a
   * refusal. The old text is cleared together with the change of picture, since it belongs to the
   * old key.
   */
  private readonly loadCaptcha = submitOnce(async () => {
    const { name, password } = this.state;
    this.setState({ captcha: await verifyCode(), code: '' });
    // Whoever is still typing must not find the rest of it in the next field.
    const isTyping = name !== this.state.name || password !== this.state.password;
    // The values from before the request are compared with those after it. If the name went from
    // "zhengwei" to "zhengw" meanwhile, the focus stays there. On a first load the password is
    // still empty, so the code field isn't focused either.
    if (password && !isTyping) this.codeField.current?.focus();
  });

  private readonly login = submitOnce(async () => {
    // Taken before the request, so later typing can't mix into it. The name and the code are sent
    // without outer blanks, the password exactly as typed, since blanks may belong to it.
    const { password, code, captcha } = this.state;
    const { name } = this;
    // The login neither waits for this nor fails with it.
    risk().catch(() => undefined);
    // The index travels with the encrypted password, so the service can tell which salt was used.
    // Both must come from the same call.
    const salt_index = randomSalt();
    const body = {
      name,
      salt_index,
      password: aesEncrypt(password, salt_index),
      verify_code_key: captcha.verify_code_key,
      verify_code_value: code.trim(),
    };
    let answer: LoginAnswer;
    try {
      answer = await doLogin(body, { ignoreErrorCode: [LOCKED, ...WRONG_PASSWORD] });
    } catch (failure) {
      // Not awaited: the login ends here while the dialog may still be open, so the button doesn't
      // depend on its answer.
      this.refused(failure as GatewayError);
      return;
    }
    sessionInfo.userInfo = answer;
    // Only the name is stored, never the password. A failed write is reported and doesn't stop the
    // login.
    setRecord(LAST_LOGIN, { userName: name }).catch(reportFault);
    try {
      await this.goOn(answer.org_role ?? []);
    } catch {
      // Told already. To try again he needs another picture: each serves once.
      this.loadCaptcha();
    }
  });

  /**
   * Number() makes a code match whether it comes as 2001 or "2001". A locked account and a wrong
   * password keep the picture that is shown; any other failure, such as a wrong captcha, loads
   * another.
   */
  private async refused({ code, msg }: GatewayError) {
    if (Number(code) === LOCKED) {
      const buttons = [{ name: '查看帮助', key: 'confirm' }];
      if (await nativeBridge.alert({ msg, buttons })) this.openHelp();
    } else if (WRONG_PASSWORD.includes(Number(code))) {
      const key = await nativeBridge.alert({
        msg,
        buttons: [
          { name: '忘记密码', key: 'confirm', textColor: colors.blue },
          { name: '取消', key: 'cancel' },
        ],
      });
      if (key === 'confirm') this.resetPassword();
    } else this.loadCaptcha();
  }

  /** First the pledge, then the choice of a position, each only if there is need. */
  private async goOn(positions: NonNullable<LoginAnswer['org_role']>) {
    // The pledge is asked for by the first position, as none has been chosen yet. Without
    // positions the id is undefined.
    const positionId = positions[0]?.position_id;
    const pledge = await getClauseInfo({ positionId });
    // An unread pledge comes before everything else and is handed over whole, so PledgePage
    // needn't request it again. Otherwise one position starts at once through saveRole, while none
    // or several lead to the choice. A rejection here reaches login, which loads a new picture.
    if (!isEmpty(pledge) && !isRead(pledge)) {
      this.goPage('ViewPromise', { promise: { ...pledge, is_read: 0 }, positionId });
    } else if (positions.length === 1) await saveRole(positions[0]);
    else this.goPage('ChooseOrg');
  }

  private readonly openHelp = () => this.goPage('RNWebView', helpPage());
  /**
   * Passes the trimmed name, as passwordPage picks the service by it: "13900060101 " with its
   * blank might not count as a phone number.
   */
  private readonly resetPassword = () => this.goPage('RNWebView', passwordPage(this.name));

  override render() {
    const { name, password, code, captcha, build } = this.state;
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.greeting}>{'您好！\n欢迎使用FenmarlCRM'}</Text>
          <InputItem
            clear
            value={name}
            placeholder="请输入用户名/邮箱"
            style={styles.field}
            onChange={text => this.setState({ name: text })}
          />
          <InputItem
            clear
            type="password"
            value={password}
            placeholder="请输入密码"
            extra={<Text style={[styles.link, styles.extra]}>忘记密码？</Text>}
            style={styles.field}
            onChange={text => this.setState({ password: text })}
            onExtraClick={this.resetPassword}
          />
          <InputItem
            ref={this.codeField}
            clear
            type="email-address"
            value={code}
            placeholder="请输入验证码"
            extra={
              <Image
                accessibilityLabel="换一张"
                source={{ uri: captcha.verify_img }}
                style={styles.captcha}
              />
            }
            style={styles.field}
            onChange={text => this.setState({ code: text })}
            onExtraClick={() => loading.during(this.loadCaptcha())}
          />
          <Button
            type="primary"
            size="large"
            disabled={[name, password, code].some(isEmpty)}
            style={styles.button}
            onPress={this.login}
          >
            登录
          </Button>
          <View style={styles.help}>
            <Text style={styles.hint}>登录遇到问题？点击</Text>
            <TouchableOpacity accessibilityRole="link" hitSlop={10} onPress={this.openHelp}>
              <Text style={[styles.link, styles.underlined]}>帮助</Text>
            </TouchableOpacity>
          </View>
          <Text style={styles.version}>{`${host.device.appVersion}-${build}`}</Text>
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: statusBarHeight, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingTop: 48, paddingHorizontal: 24, paddingBottom: 34 },
  greeting: { marginBottom: 32, fontSize: 24, lineHeight: 36, fontWeight: 'bold', color: colors.ink },
  field: { height: 56, marginLeft: 0, paddingRight: 0 },
  link: { fontSize: 14, color: colors.blue },
  extra: { marginLeft: 12 },
  captcha: { width: 120, height: 40, marginLeft: 12, backgroundColor: colors.ground },
  button: { marginTop: 32 },
  help: { flexDirection: 'row', justifyContent: 'center', marginTop: 16 },
  hint: { fontSize: 14, color: colors.grey },
  underlined: { textDecorationLine: 'underline' },
  version: { marginTop: 'auto', paddingTop: 32, fontSize: 12, textAlign: 'center', color: colors.grey },
});
