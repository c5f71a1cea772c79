import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressAgain } from '#dev/testing';

test('a refused start leads to its additional task, after which the same start succeeds', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewDeliverTask');
  await phone.getByText('签到', { exact: true }).click();
  await phone.getByText('去核货').click();
  await phone.getByText('全部核完').click();
  await phone.getByText('全部核完').last().click();
  await phone.getByText('去配送').click();
  await phone.getByText('开始配送').click();
  await phone.getByText('去处理').click();

  await phone.getByText('提交', { exact: true }).click();
  await expect.element(phone.getByText('请选择或填写信息再提交。')).toBeVisible();
  await phone.getByText('路上堵车').click();
  await phone.getByText('提交', { exact: true }).click();
  await vi.waitFor(() => expect(hostSimulator.state().containers).toHaveLength(1));
  const [task] = sent('additionTaskSubmit');
  expect(task).toMatchObject({ sampleTask: 'lateReason', realLocType: -1 });
  // The refused request travels along, with who sent it.
  expect(JSON.parse(task.executePointParam)).toMatchObject({
    taskbillNo: task.taskbillNo,
    userName: '王建国',
    userLocationInfo: expect.any(Object),
  });
  expect(JSON.parse(task.commitFormBody).reasonResult).toMatchObject([{ options: [{ name: '路上堵车' }] }]);

  await phone.getByText('开始配送').click();
  await expect.element(phone.getByText('配送中')).toBeVisible();
  expect(sent('startDistribute')).toHaveLength(3);
});

test('the next merchant isn’t served by who presses on', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  const deliver = { name: '确认送达', actionType: 'toDeliver', actionContent: {} };
  const data = { taskList: [{ opInfo: { data: [deliver] } }] };
  gateway.next({ path: 'getDriverTaskbillList', answer: { ret: 1, data }, times: 3 });
  gateway.next({ path: 'startDistribute', answer: { ret: 1 }, times: 2 });
  open('ViewDeliverTask');
  await pressAgain(phone.getByText('确认送达'), { times: 2, every: 700 });
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(sent('startDistribute')).toHaveLength(1);
  await new Promise(resolve => setTimeout(resolve, 800));
  await pressAgain(phone.getByText('确认送达'), { times: 1, every: 0 });
  await vi.waitFor(() => expect(sent('startDistribute')).toHaveLength(2));
});

test('photos and a code are sent with the position, and only when they are complete', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewPhotographTaskList', { sampleTask: 'photos', taskbillNo: 'PS2', executePoint: 'startDeliver' });
  await phone.getByText('提交', { exact: true }).click();
  await expect.element(phone.getByText('第1个拍照任务要求上传图片的数量不能小于1张')).toBeVisible();
  hostSimulator.nextPhoto('货物');
  await phone.getByText('上传图片', { exact: true }).first().click();
  await phone.getByRole('button', { name: '拍照' }).click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  // Who presses back by accident need not take them again.
  hostSimulator.back();
  await expect.element(phone.getByText('离开后目前填写的内容将不被保留')).toBeVisible();
  await phone.getByText('取消').click();
  await phone.getByText('提交', { exact: true }).click();
  await vi.waitFor(() => expect(hostSimulator.calls('additionDone').at(-1)?.args).toEqual(['startDeliver']));
  const [photos] = sent('additionTaskSubmit');
  expect(JSON.parse(photos.executePointParam)).toMatchObject({
    lng: expect.anything(),
    userLocationInfo: expect.anything(),
  });
  expect(JSON.parse(photos.commitFormBody)[0].photoArray).toHaveLength(1);

  open('ViewPickUpNo', { sampleTask: 'pickUpCode', taskbillNo: `PS${dayjs().format('YYYYMMDD')}2` });
  await phone.getByPlaceholder('联系商户获取后输入').fill('0001');
  await phone.getByText('确认').click();
  await expect.element(phone.getByText('取货码不正确，请与商户核对')).toBeVisible();
  await phone.getByPlaceholder('联系商户获取后输入').fill('8888');
  await phone.getByText('确认').click();
  await vi.waitFor(() => expect(hostSimulator.state().containers).toHaveLength(0));
});
