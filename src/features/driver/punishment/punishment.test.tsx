/*
 * Drives the penalty pages on a simulated phone against a simulated service, and checks both what
 * the driver sees and which requests went out. Each test opens its own phone, so the requests it
 * counts are its own.
 */
import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { penalties } from '#dev/samples/earnings';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

/**
 * The first sample penalty, whose number the tests use to open a case and to recognize its
 * requests.
 */
const [{ appealNumber }] = penalties;

test('a driver appeals a penalty with a photo', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewPunishment');
  await phone.getByText('配送迟到').click();
  await phone.getByText('我要申诉').click();
  // It can't be changed afterwards.
  await phone.getByText('提交', { exact: true }).click();
  // Turns down the question after the first press. The single request expected further down shows
  // that nothing was sent here.
  await phone.getByText('取消', { exact: true }).click();
  await phone.getByPlaceholder('请说明情况').fill('高速封路');
  // Has to be set before the upload is pressed, as that press takes the photo.
  hostSimulator.nextPhoto('封路');
  await phone.getByText('上传图片', { exact: true }).click();
  // The delete button shows that the photo is in the form; only then can the appeal carry its
  // address.
  await expect.element(phone.getByLabelText('删除')).toBeVisible();

  await phone.getByText('提交', { exact: true }).click();
  // Nothing can be changed any more.
  await expect.element(phone.getByText('提交', { exact: true })).not.toBeInTheDocument();
  expect(sent('/appeal')).toMatchObject([
    { appealNumber, nodeId: '2', childrenNodeId: '1', content: '高速封路', picurls: [expect.any(String)] },
  ]);
  await pressBack();
  // The page behind must show the new step without being opened again.
  await expect.element(phone.getByText('司机已申诉，等待审核')).toBeVisible();
});

test('a driver gives up an appeal after a question; a refusal leaves the case as it is', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewPunishmentDetails', { appealNumber });
  const giveUp = phone.getByText('放弃申诉', { exact: true });
  await giveUp.click();
  await phone.getByText('取消', { exact: true }).click();
  // An answer with ret 0 is a refusal: it did arrive, unlike the 502 in the next test.
  gateway.next({ path: '/appeal', answer: { ret: 0, message: '系统繁忙' } });
  await giveUp.click();
  await phone.getByText('放弃', { exact: true }).click();
  await expect.element(phone.getByText('系统繁忙')).toBeVisible();
  // The button must still be there after the refusal.
  await giveUp.click();
  await phone.getByText('放弃', { exact: true }).click();
  await expect.element(phone.getByText('司机已认罚')).toBeVisible();
  await expect.element(giveUp).not.toBeInTheDocument();
  // Three presses but two requests: the cancelled one sent nothing, the refused one and the
  // accepted one are both here.
  expect(sent('/appeal')).toMatchObject([{ giveUp: 1 }, { appealNumber, nodeId: 2, giveUp: 1 }]);
});

test('who looks first whether his answer has arrived is told of no failure', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewPunishmentDetails', { appealNumber });
  const giveUp = async () => {
    await phone.getByText('放弃申诉', { exact: true }).click();
    await phone.getByText('放弃', { exact: true }).click();
  };
  // A 502 leaves open whether the appeal got through, so the next try must ask before sending
  // again.
  gateway.next({ path: '/appeal', status: 502 });
  await giveUp();
  await phone.getByText('确定', { exact: true }).click();
  await giveUp();
  // Counted before the press, so that only requests caused by it can satisfy the wait below.
  const asked = gateway.log.length;
  await phone.getByText('取消', { exact: true }).click();
  // The page loads anew for him.
  await vi.waitFor(() => expect(gateway.log.length).toBeGreaterThan(asked));
  expect(phone.getByText(/失败/).query()).toBeNull();
  // Two tries, yet one request: the second stopped at the question.
  expect(sent('/appeal')).toHaveLength(1);
});

test('the list asks for a kind and a month, the figures for a month alone', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewPunishment');
  await phone.getByText('已处理').click();
  await expect.element(phone.getByText('已认罚').first()).toBeVisible();
  const queryTime = dayjs().startOf('month').unix();
  await vi.waitFor(() =>
    expect(sent('getListByDriver')).toMatchObject([
      { queryTime, pageNum: 1, pageSize: 500 },
      { queryTime, pageNum: 1, pageSize: 500, queryType: 2 },
    ]),
  );
  // toMatchObject overlooks extra fields, so the missing kind needs a check of its own.
  expect(sent('getListByDriver')[0]).not.toHaveProperty('queryType');
  // Changing the tab leaves the month alone, so the figures aren't asked for again.
  expect(sent('rewardsPunishService/getData')).toHaveLength(1);
});
