import { useEffect, useImperativeHandle, useRef } from 'react';
import { host } from '../host';
import type { WebViewProps } from './webViewContract';

/**
 * Stands in for the phone's web view. Browsers let us into the history and the scripts of pages from the app's own server
 * only. Web pages reach the app through their parent window.
 */
export function WebView({ ref, url, onMessage, onCanGoBack, onError }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const ownPage = () => frame.current?.contentDocument?.defaultView;

  useImperativeHandle(ref, () => ({
    goBack: () => ownPage()?.navigation.back(),
    injectJavaScript(text) {
      const page = ownPage();
      if (!page) return;
      const script = page.document.createElement('script');
      script.textContent = text;
      page.document.head.append(script);
      script.remove();
    },
  }));

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) {
        onMessage({ data: typeof data === 'string' ? data : JSON.stringify(data), url: origin });
      }
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each address
  useEffect(() => {
    host.device.networkType().then(type => type === 'none' && onError(), onError);
  }, [url]);

  const watchHistory = () => {
    const history = ownPage()?.navigation;
    const tell = () => onCanGoBack(history?.canGoBack ?? false);
    history?.addEventListener('currententrychange', tell);
    tell();
  };
  return <iframe ref={frame} title={url} src={url} style={frameStyle} onLoad={watchHistory} />;
}

const frameStyle = { flex: 1, width: '100%', minHeight: 0, border: 0, backgroundColor: '#FFFFFF' };
