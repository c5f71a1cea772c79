import type { Ref } from 'react';

export interface WebMessage {
  data: string;
  /** Address or origin of the page that sent it; a frame in the page tells its own. */
  url: string;
}

export interface WebViewHandle {
  /** One step back in the web pages' own history. */
  goBack(): void;
  injectJavaScript(script: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** What the web pages are told about the browser, in place of the usual. */
  userAgent?: string;
  /** Hands over what web pages send to `window.ReactNativeWebView`. */
  onMessage: (message: WebMessage) => void;
  /** On Android also what they send to their own window. */
  hearsWindow?: boolean;
  onCanGoBack: (canGoBack: boolean) => void;
  onError: () => void;
}
