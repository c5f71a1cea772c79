/*
 * Plays one whole visit against a simulated gateway and host, from the photo at the merchant's
 * page to the finished state. Failures are queued with gateway.next just before the step that is
 * to meet them, so the order of these lines and the taps is part of the test. The visible texts
 * and the recorded requests are what it checks.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a visit begins with a photo and is ended later, once each, whatever the network loses', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  const button = (name: string) => phone.getByRole('button', { name, exact: true });
  // A locator, looked up anew at each expectation, so it serves for the notice being absent,
  // present and absent again.
  const running = phone.getByText('您当前有正在拜访商户');
  open('ListMode');
  await expect.element(phone.getByText(/^私海数/)).toBeVisible();
  open('ViewNewStoreDetail', { companyId: 800112 });

  gateway.next({ path: 'checkApply', answer: { ret: 1, data: { code: 9 } } });
  hostSimulator.nextPhoto('门脸');
  await button('拍照签到').click();
  await expect.element(phone.getByText('被访人')).toBeVisible();
  await phone.getByText('被访人').click();
  await phone.getByText('采购小周').click();
  await expect.element(phone.getByText('手机号')).toBeVisible();
  // The request gets lost.
  gateway.next({ path: 'saveVisitReach', status: 502 });
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await expect.element(phone.getByText('采购小周')).toBeVisible();
  // A failed request must not leave the merchant shown as being visited, and the chosen contact
  // must still be in the form.
  await expect.element(running).not.toBeInTheDocument();
  await phone.getByText('提交').click();
  await phone.getByText('再次提交', { exact: true }).click();
  await phone.getByText('取消').click();
  // Two requests in all: the one answered with 502 and the one sent after 再次提交.
  expect(sent('saveVisitReach')).toHaveLength(2);
  expect(sent('saveVisitReach')[1]).toMatchObject({ comp_id: '800112', contact_name: '采购小周' });
  await expect.element(running).toBeInTheDocument();

  await button('结束拜访').click();
  await phone.getByText('取消').click();
  gateway.next({ path: 'saveVisitOff', answer: { ret: 1, data: { code: 1002 } } });
  await button('结束拜访').click();
  const summary = phone.getByPlaceholder('请输入不少于5个字的拜访内容');
  // Two characters, where the placeholder asks for at least five. The text has to survive the
  // refusal.
  await summary.fill('缺货');
  await phone.getByText('提交').click();
  await phone.getByText('确定').click();
  await expect.element(summary).toHaveValue('缺货');
  await summary.fill('老板明天开始下单');
  // It arrives, but nothing comes back, nor does the merchant's status, nor anything after the second try.
  gateway.next({ path: 'saveVisitOff', lost: true });
  // Fails twice, so the merchant's status cannot settle whether the lost request arrived.
  gateway.next({ path: 'storeConfig', status: 502, times: 2 });
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  // Differs from the first text on purpose, so that the closing message about the earlier content
  // has something to tell apart.
  await summary.fill('老板改了主意，不下单');
  gateway.next({ path: 'saveVisitOff', lost: true });
  await phone.getByText('提交').click();
  await phone.getByText('再次提交', { exact: true }).click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  // What was sent first is what the service has.
  await expect.element(phone.getByText('此前已提交成功，以当时提交的内容为准')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await expect.element(button('已拜访')).toBeVisible();
  await expect.element(running).not.toBeInTheDocument();
});
