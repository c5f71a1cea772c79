import config from '#config';

const html = (title: string, body: string) => `<!doctype html>
<html lang="zh">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 24px; font: 16px sans-serif; color: #333 }
  button, a { display: block; margin: 16px 0; font-size: 16px }
  output { word-break: break-all }
</style>
<h1>${title}</h1>
${body}`;

const page = (path: string) =>
  html(
    '示例网页',
    `<p>${path.replace(/[<&]/g, '')}</p>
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
</script>`,
  );

const CASHIER = `${config.CRM_MOBILE}/cashier/`;
export const PAY_PATH = '/pay/';

/** Where a merchant pays a bill. */
export const cashierOf = (bill: string | number) => CASHIER + bill;

const cashier = html(
  '收银台',
  `<button onclick="pay()">商户已付款</button>
<button onclick="send('back')">返回</button>
<script>
  const send = action => (window.ReactNativeWebView ?? parent).postMessage(JSON.stringify({ action }), '*');
  async function pay() {
    const bill = location.pathname.split('/').pop();
    await fetch('${config.BASE_URL}${PAY_PATH}' + bill, { method: 'POST' });
    send('paid');
  }
</script>`,
);

const isBelow = (address: string, path: string) => path.startsWith(address.replace(config.BASE_URL, ''));

const otherHosts = [
  config.CORP_URL,
  config.DRIVER_H5,
  config.H5_URL,
  config.PASSPORT_URL,
  config.SSO_URL,
  config.WEB_URL,
];

/** The answer with the host before the addresses of web pages, by which the apps know them. */
export function withHost(answer: unknown, { origin }: URL) {
  const isWebPage = (text: string) =>
    [config.CRM_MOBILE, ...otherHosts].some(address => text.startsWith(address));
  const complete = (_: string, value: unknown) =>
    typeof value === 'string' && isWebPage(value) ? origin + value : value;
  return answer === undefined ? undefined : JSON.parse(JSON.stringify(answer), complete);
}

/** The web pages that the apps open. All but those of the sales web host are kept apart like pages of another host. */
export function webPage(path: string) {
  const isSales = isBelow(config.CRM_MOBILE, path);
  if (!isSales && !otherHosts.some(address => isBelow(address, path))) return undefined;
  const apart: Record<string, string> = isSales ? {} : { 'Content-Security-Policy': 'sandbox allow-scripts' };
  const text = isBelow(CASHIER, path) ? cashier : page(path);
  return new Response(text, { headers: { 'Content-Type': 'text/html; charset=utf-8', ...apart } });
}
