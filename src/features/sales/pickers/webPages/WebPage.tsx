import { createRef, type ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { statusBarHeight } from '#/platform/screen';
import { WebView } from '#/platform/ui/WebView';
import type { WebViewHandle, WebViewProps } from '#/platform/ui/webViewContract';
import { leavePage } from '#/shell/common/pageNavigation';
import { PageBase } from '#/shell/sales/PageBase';
import { commonStyles } from '#/ui/sales/commonStyles';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';

interface State {
  hasFailed: boolean;
}

/** What the page of a web page is opened with. */
export interface WebParams {
  webUrl: string;
  /** Reads "标题" unless the caller says otherwise; false for none. */
  title?: string | false;
}

/** A page that shows a web page and, as long as it can, goes back within the web. */
export abstract class WebPage<Params extends WebParams> extends PageBase<Params, State> {
  override state: State = { hasFailed: false };

  /** Within the web. */
  private canGoBack = false;

  protected readonly webView = createRef<WebViewHandle>();

  /** Nothing leaves only a strip below the phone's status bar. */
  protected abstract renderBar(): ReactNode;
  protected abstract browser(webUrl: string): Omit<WebViewProps, 'ref' | 'onCanGoBack' | 'onError'>;

  override componentDidMount() {
    this.checkParams(['webUrl']);
    this.whenBackPressed(this.stepBack);
  }

  protected readonly stepBack = () => {
    if (this.canGoBack) {
      this.webView.current?.goBack();
      return;
    }
    // A web page may ask for it as soon as it is there.
    leavePage(this.props.navigation);
  };

  override render() {
    const webUrl = this.params?.webUrl;
    return (
      <View style={commonStyles.page}>
        {this.renderBar() || <View style={{ height: statusBarHeight }} />}
        {this.state.hasFailed ? (
          <TouchableOpacity
            accessibilityRole="button"
            style={commonStyles.page}
            onPress={() => this.setState({ hasFailed: false })}
          >
            <EmptyPlaceholder centerY tip="网页加载失败，点击重试" />
          </TouchableOpacity>
        ) : (
          webUrl && (
            <WebView
              ref={this.webView}
              {...this.browser(webUrl)}
              onCanGoBack={canGoBack => {
                this.canGoBack = canGoBack;
              }}
              onError={() => {
                this.canGoBack = false;
                this.setState({ hasFailed: true });
              }}
            />
          )
        )}
      </View>
    );
  }
}
