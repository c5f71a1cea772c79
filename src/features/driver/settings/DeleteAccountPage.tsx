import { submitOnce } from '#/shell/common/submitOnce';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { richTextUrl } from '#/shell/driver/richText';
import { Button } from '#/ui/common/Button';
import { CStyleSheet, ScrollView, Text } from '#/ui/common/primitives';
import { operations } from './operations';

const { cancellation } = callsOf(operations);

const PRESSES = 6;
const PATIENCE_MS = 5000;

interface State {
  pressed: number;
}

/** Closes the driver's account, which he confirms with six presses in a row. */
export default class DeleteAccountPage extends PageBase<object, State> {
  override state: State = { pressed: 0 };
  private timer: ReturnType<typeof setTimeout> | undefined;

  override componentDidMount() {
    this.untilUnmount(() => clearTimeout(this.timer));
  }

  private readonly remove = submitOnce(async () => {
    await cancellation({ test: '0' });
    await nativeBridge.alertInTurn({ msg: '注销成功' });
    nativeBridge.showLogin();
  });

  private readonly press = () => {
    const { pressed } = this.state;
    if (pressed === PRESSES - 1) {
      this.remove();
      return;
    }
    this.setState({ pressed: pressed + 1 });
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.setState({ pressed: 0 }), PATIENCE_MS);
  };

  override render() {
    const { pressed } = this.state;
    const openRules = () => this.serverJumpTo({ actionType: 'page', actionContent: richTextUrl('1000930') });
    return (
      <DriverPage title="注销用户">
        <ScrollView>
          <Text style={styles.heading}>重要提醒</Text>
          <Text style={styles.notice}>
            {'\u00a0\u00a0\u00a0\u00a0您需要悉知同意'}
            <Text style={styles.red} onPress={openRules}>
              《Quendry司机账户注销规则》
            </Text>
            {'后，即可进入注销流程。\n此外您需要知晓的注意事项：\n\n'}
            {'1、此账号注销后无法恢复，无法继续使用，钱包清零，积分等清零。\n'}
            <Text style={styles.red}>{'2、如有未发放运费，请待发放完毕后再申请，以免影响发放。\n'}</Text>
            {'3、如有未归还物资或投诉未处理，请归还或处理后再申请。\n'}
            {'4、注销本账户并不代表本账户注销前的账户行为和相关责任得到豁免或减轻。'}
          </Text>
          <Button type="primary" style={styles.button} onPress={this.press}>
            {pressed === 0 ? '已阅读注销协议并确认注销' : `再点击${PRESSES - pressed}次确认注销`}
          </Button>
        </ScrollView>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  heading: { marginTop: 15, fontSize: 20, fontWeight: 'bold', color: '$text_color', textAlign: 'center' },
  notice: { margin: 15, fontSize: '$font_size', lineHeight: 24, color: '$text_color' },
  red: { color: '$error_color' },
  button: { marginHorizontal: 12 },
});
