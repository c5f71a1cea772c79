import { expect, test } from 'vitest';
import { appPhone } from './appPhone';

const phone = appPhone();
const browsers = () => phone.find(({ type }) => type === 'RNCWebView');
const processEnd = phone.system === 'android' ? 'topRenderProcessGone' : 'topContentProcessDidTerminate';

test('a web page whose process ends is loaded anew, but not one that ends it again and again', async () => {
  await phone.openPage('V-IRE', 'RNWebView');
  await phone.pass(1000, () => browsers().length === 1);
  const [first] = browsers();
  phone.send(first, processEnd);
  await phone.pass(1000, () => browsers()[0]?.tag !== first.tag);
  expect(browsers()).toHaveLength(1);
  phone.send(browsers()[0], processEnd);
  await phone.see('网页加载失败，点击重试');
});
