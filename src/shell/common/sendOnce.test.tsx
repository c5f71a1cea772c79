import { AxiosError } from 'axios';
import { expect, onTestFinished, test, vi } from 'vitest';
import { on } from '#/platform/events';
import { network } from '#/platform/http';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { forgetRun } from './doubts';
import { sendOnce } from './sendOnce';
import { submitOnce } from './submitOnce';

type Run = Awaited<ReturnType<typeof salesPhone>>;

/** Opens the form for feedback about a page, and fills it in. */
async function fill({ phone, open }: Run, title: string) {
  open('ViewDebunk', { title, pageSign: 'detail' });
  await phone.getByPlaceholder('功能不好用？').last().fill('地址看不全');
  await phone.getByText('上传图片').last().click();
  hostSimulator.nextPhoto('页面');
  await phone.getByText('从相册选择').click();
  await expect.element(phone.getByLabelText('删除').last()).toBeVisible();
}

async function filledForm() {
  const run = await salesPhone();
  await fill(run, '商户详情页');
  return { ...run, run, submit: run.phone.getByRole('button', { name: '提交', exact: true }).last() };
}

async function confirmAlert(text: string) {
  const [dialog] = await vi.waitFor(() => {
    const { dialogs } = hostSimulator.state();
    expect(dialogs.map(({ msgDict }) => msgDict?.msg)).toEqual([text]);
    return dialogs;
  });
  dialog.answer('confirm');
}

test('what may have arrived is only sent again when the user insists, in whatever words and from whichever page', async () => {
  const { run, phone, gateway, sent, submit } = await filledForm();
  gateway.next({ path: 'pageFeedback', lost: true });
  await submit.click();
  await confirmAlert('网络不稳定，可能已提交成功，请先查看记录');

  await phone.getByPlaceholder('功能不好用？').fill('地址还是看不全');
  await submit.click();
  await phone.getByText('取消').click();
  expect(sent('pageFeedback')).toHaveLength(1);

  await fill(run, '订单页');
  await submit.click();
  await vi.waitFor(() => expect(sent('pageFeedback')).toHaveLength(2));

  // Since then, the phone has ended the app.
  forgetRun();
  await fill(run, '商户详情页');
  await submit.click();
  await phone.getByText('再次提交', { exact: true }).click();
  await vi.waitFor(() => expect(sent('pageFeedback')).toHaveLength(3));
});

test('what was refused, or never left the phone, can be sent again at once', async () => {
  const { gateway, sent, submit } = await filledForm();
  gateway.next({ path: 'pageFeedback', answer: { ret: 0, error: { msg: '内容太短' } } });
  await submit.click();
  await confirmAlert('内容太短');

  gateway.next({ path: 'pageFeedback', status: 500, answer: { ret: 0, error: { msg: '内容太短' } } });
  await submit.click();
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('网络错误, 请稍候再试'));
  expect(hostSimulator.state().dialogs).toEqual([]);

  hostSimulator.set('network', 'none');
  const { send } = network;
  const unsent = vi.fn();
  vi.spyOn(network, 'send').mockImplementation(async request => {
    if (!request.url?.endsWith('/pageFeedback')) return send(request);
    unsent();
    throw new AxiosError('', AxiosError.ERR_NETWORK);
  });
  await submit.click();
  await vi.waitFor(() => expect(unsent).toHaveBeenCalled());
  network.send = send;
  hostSimulator.set('network', '4g');

  await submit.click();
  await vi.waitFor(() => expect(sent('pageFeedback')).toHaveLength(3));
});

test('while it is under way, the same is sent once', async () => {
  const send = vi.fn(async () => ({ id: 7 }));
  const press = (amount: number) =>
    sendOnce({ name: 'pay', params: { amount }, about: {}, whoAsks: () => '1', send, alert: vi.fn() });
  expect(await Promise.all([press(20), press(20), press(30)])).toHaveLength(3);
  expect(send).toHaveBeenCalledTimes(2);
});

test('what shows loads again once after a refusal, also when the page has looked into it first', async () => {
  const loadAgain = vi.fn();
  onTestFinished(on('SENT_IN_VAIN', loadAgain));
  const send = () => Promise.reject(Object.assign(new Error('refused'), { logged: true }));
  const submit = submitOnce(async () => {
    const sent = sendOnce({ name: 'pay', about: {}, whoAsks: () => '1', send, alert: vi.fn() });
    await sent.catch(async refusal => {
      await new Promise(resolve => setTimeout(resolve));
      throw refusal;
    });
  });
  await submit();
  await submit();
  expect(loadAgain).toHaveBeenCalledTimes(2);
});
