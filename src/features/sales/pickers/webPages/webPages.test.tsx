/*
 * Runs the two web view pages in a real browser, with the web page in a frame beside the app's own
 * elements. The tests click inside the frame, or dispatch message events on the window with a
 * source and origin of their choice, and then look at the frame, the app or the answer that the
 * opener gets.
 */
import { expect, test } from 'vitest';
import { type Locator, page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

/** What stands in the web page on screen. */
const webOf = (phone: Locator) => page.frameLocator(phone.getByTitle(/h5/));

const SALES_PAGE = '/gateway/sales-h5/rules';

test('a web page learns who is signed in', async () => {
  const { phone, open } = await salesPhone();
  open('RNWebView', { webUrl: SALES_PAGE });
  // The first text is contained in the second, so the locator needs an exact match to find one
  // button. The two stand for the two ways of answering: by a named function and by a message
  // event.
  for (const question of ['谁已登录', '谁已登录（消息）']) {
    await webOf(phone).getByText(question, { exact: true }).click();
    await expect.element(webOf(phone).getByText('赵敏 已登录')).toBeVisible();
  }
});

test('who is signed in stays with the sales web host', async () => {
  const { phone, open } = await salesPhone();
  open('RNWebView', { webUrl: SALES_PAGE });
  await expect.element(webOf(phone).getByText('关闭网页')).toBeVisible();
  const frame = phone.getByTitle(/h5/).element() as HTMLIFrameElement;
  // Dispatching an event runs its listeners at once, so the output can be read right after it.
  // Reading the frame's document works only because the frame has the same origin as the test.
  const answerTo = (origin: string) => {
    const data = JSON.stringify({ action: 'getAuth', payload: { callbackFunc: 'showPerson' } });
    window.dispatchEvent(new MessageEvent('message', { source: frame.contentWindow, origin, data }));
    return frame.contentDocument?.querySelector('output')?.textContent;
  };
  const { origin } = window.location;
  // The last two begin with the right origin but belong to other hosts: in one it is a mere
  // prefix, in the other it stands before the @ as user information. A comparison by prefix would
  // let both through.
  for (const other of ['null', 'https://example.com', `${origin}.example.com`, `${origin}@example.com`]) {
    expect(answerTo(other)).toBe('');
  }
  // A busy browser shows the page before its script is ready.
  await expect.poll(() => answerTo(origin)).toBe('赵敏 已登录');
});

test('closing and the back key go back through the web pages first', async () => {
  const { phone, open } = await salesPhone();
  open('RNWebView', { webUrl: SALES_PAGE });
  // The app knows whether a web page is the first one only when that has loaded.
  const hasPageBefore = () => {
    const { contentWindow: web } = phone.getByTitle(/h5/).element() as HTMLIFrameElement;
    // While the document is loading the result is undefined, which is neither true nor false, so
    // both polls go on waiting.
    return web?.document.readyState === 'complete' ? web.navigation.canGoBack : undefined;
  };
  await webOf(phone).getByText('下一页').click();
  await expect.poll(hasPageBefore).toBe(true);
  // The listener is in place before the click, or a quick load could pass unnoticed and the test
  // would hang.
  const back = new Promise(resolve =>
    phone.getByTitle(/h5/).element().addEventListener('load', resolve, { once: true }),
  );
  await webOf(phone).getByText('关闭网页').click();
  await back;
  await expect.poll(hasPageBefore).toBe(false);
  await expect.element(webOf(phone).getByText('谁已登录', { exact: true })).toBeVisible();
  // Now the web has nothing to go back to, so the same step leaves the page and the frame
  // disappears.
  await pressBack();
  await expect.element(phone.getByTitle(/h5/)).not.toBeInTheDocument();
});

test('the message of a cashier goes to the page that opened it, unless it asks to go back', async () => {
  const { phone, ask } = await salesPhone();
  const params = { webUrl: SALES_PAGE, hasNav: true, title: '收银台' };
  const paid = ask('ViewOldWebview', params);
  await webOf(phone).getByText('关闭网页').click();
  // This page does not parse the message: the text does not contain "back", so it is handed over
  // whole, as it came.
  expect(await paid).toBe('{"action":"closeWebview"}');

  const unpaid = ask('ViewOldWebview', params);
  await expect.element(webOf(phone).getByText('关闭网页')).toBeVisible();
  const { contentWindow } = phone.getByTitle(/h5/).element() as HTMLIFrameElement;
  // The word "feedback" contains "back", which is enough for the page to step back. It leaves
  // without an answer, so the opener gets undefined.
  window.dispatchEvent(new MessageEvent('message', { source: contentWindow, data: 'feedback' }));
  expect(await unpaid).toBeUndefined();
});
