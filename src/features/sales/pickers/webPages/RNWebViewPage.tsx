/*
 * Shows any web page under a bar with two buttons, one that goes back and one that closes. The
 * address takes its extra parameters just before it is handed to the web view, and the messages of
 * the web page come back to one handler. That handler either steps back or sends an answer as a
 * script through the web view reference that the base class holds.
 */
import { StyleSheet, View } from 'react-native';
import type { WebMessage } from '#/platform/ui/webViewContract';
import { encryptToken } from '#/shell/sales/request/token';
import { sessionInfo } from '#/shell/sales/session';
import { isSalesWebPage, urlAppendParams, withUserToken } from '#/shell/sales/webAddress';
import { IconButton } from '#/ui/sales/IconButton';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { WebPage, type WebParams } from './WebPage';
import { answerScript, readMessage } from './webMessages';

interface Params extends WebParams {
  hideHeader?: boolean;
  /** A sales web page reads from its address who opens it. The phone stores open pages, so the token is added here. */
  needsToken?: boolean;
}

/** Any web page; those of the sales web host may ask who is signed in. */
export default class RNWebViewPage extends WebPage<Params> {
  /**
   * The text is read leniently: one that holds no request gives no action, so neither branch runs.
   */
  private readonly messageHandler = ({ data, url }: WebMessage) => {
    const { action, payload } = readMessage(data);
    if (action === 'closeWebview') this.stepBack();
    // The address that came with the message decides here whether an answer is made at all. The
    // script then checks the origin once more where it runs, because the web view can move on in
    // between.
    if (action === 'getAuth' && isSalesWebPage(url)) {
      const answer = { encrypt_token: encryptToken(), ...sessionInfo.app };
      this.webView.current?.injectJavaScript(answerScript(action, answer, payload?.callbackFunc));
    }
  };

  protected override browser(webUrl: string) {
    // The token goes only to callers that ask for it with needsToken; otherwise the address
    // carries just the platform.
    const address = this.params?.needsToken ? withUserToken(webUrl, sessionInfo.app.token) : webUrl;
    return {
      url: urlAppendParams(address, { platform: 'fenmarlCrm' }),
      onMessage: this.messageHandler,
    };
  }

  protected override renderBar() {
    // The default stands in only for a title that is undefined, so false gets past it and becomes
    // an empty text.
    const { title = '标题', hideHeader }: Partial<Params> = this.params ?? {};
    return !hideHeader && <PageHeader title={title || ''} left={this.renderButtons()} />;
  }

  private renderButtons() {
    return (
      <View style={styles.buttons}>
        <IconButton
          label="返回"
          icon="icon/iOS-arrow/arrow_light_black_large"
          size={18}
          hitSlop={{ top: 13, bottom: 13, left: 16, right: 6 }}
          onPress={this.stepBack}
        />
        <IconButton
          label="关闭"
          icon="icon/close_black"
          size={16}
          hitSlop={{ top: 14, bottom: 14, left: 6, right: 14 }}
          onPress={this.goBack}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
