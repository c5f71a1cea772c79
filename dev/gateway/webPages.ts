import config from '#config';

const page = (path: string) => `<!doctype html>
<html lang="zh">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>示例网页</title>
<style>
  body { margin: 24px; font: 16px sans-serif; color: #333 }
  button, a { display: block; margin: 16px 0; font-size: 16px }
  output { word-break: break-all }
</style>
<h1>示例网页</h1>
<p>${path.replace(/[<&]/g, '')}</p>
<button onclick="send('getAuth', { callbackFunc: 'showPerson' })">谁已登录</button>
<button onclick="send('getAuth')">谁已登录（消息）</button>
<button onclick="send('closeWebview')">关闭网页</button>
<a href="?page=${Date.now()}">下一页</a>
<output></output>
<script>
  const output = document.querySelector('output');
  function showPerson({ sales_name, encrypt_token }) {
    output.textContent = sales_name + (encrypt_token ? ' 已登录' : '');
  }
  function send(action, payload) {
    output.textContent = '……';
    (window.ReactNativeWebView ?? parent).postMessage(JSON.stringify({ action, payload }), '*');
  }
  addEventListener('message', ({ data }) => showPerson(JSON.parse(data).payload));
</script>`;

const isBelow = (address: string, path: string) => path.startsWith(address.replace(config.BASE_URL, ''));

/** The web pages that the apps open. All but those of the sales web host are kept apart like pages of another host. */
export function webPage(path: string) {
  const isSales = isBelow(config.CRM_MOBILE, path);
  if (!isSales && !isBelow(config.CORP_URL, path)) return undefined;
  const apart: Record<string, string> = isSales ? {} : { 'Content-Security-Policy': 'sandbox allow-scripts' };
  return new Response(page(path), { headers: { 'Content-Type': 'text/html; charset=utf-8', ...apart } });
}
