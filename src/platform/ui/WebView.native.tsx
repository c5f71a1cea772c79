import { type Ref, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { useRoomOfItsOwn } from './roomOfItsOwn';
import type { WebViewProps } from './webViewContract';

const forwardWindow = `
window.postMessage = function (data) {
  window.ReactNativeWebView.postMessage(typeof data === 'string' ? data : JSON.stringify(data));
};
true;`;

/** The system ends processes that lie in the background. One that ends again so soon is brought down by its page. */
const SOON_MS = 60_000;

/** A browser that fills the room it has. Links to other apps open those. */
export function WebView({ ref, url, userAgent, hearsWindow, onMessage, onCanGoBack, onError }: WebViewProps) {
  const script = hearsWindow && Platform.OS === 'android' ? forwardWindow : undefined;
  useRoomOfItsOwn();
  const [endedAt, setEndedAt] = useState(0);
  // A view whose process has ended stays white.
  const beginAnew = () => {
    const now = Date.now();
    if (now - endedAt < SOON_MS) onError();
    else setEndedAt(now);
  };
  return (
    <NativeWebView
      key={endedAt}
      ref={ref as Ref<NativeWebView>}
      source={{ uri: url }}
      userAgent={userAgent}
      allowsInlineMediaPlayback
      // Links to a new window would leave for the phone's browser, where nobody is signed in.
      setSupportMultipleWindows={false}
      // Some phones run the first one before the page has a window of its own.
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent)}
      onNavigationStateChange={({ canGoBack }) => onCanGoBack(canGoBack)}
      onError={onError}
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
    />
  );
}
