import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a driver checks goods, reports a shortage and closes the check', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewMainTakeGoodsList', { taskbillNo: 'PS1' });
  const check = phone.getByText('核货', { exact: true });
  await check.first().click();
  await expect.element(phone.getByText('您操作的新鲜胡萝卜已操作完成')).toBeVisible();
  await expect.element(phone.getByText('已核：1')).toBeVisible();

  await check.first().click();
  await expect.element(phone.getByText('配送商户3家')).toBeVisible();
  const quantity = phone.getByRole('textbox');
  await quantity.fill('0');
  await check.last().click();
  await expect.element(phone.getByText('请输入数量')).toBeVisible();
  await quantity.fill('99');
  await expect.element(quantity).toHaveValue('4');
  await check.last().click();
  await expect.element(phone.getByText('已核：2')).toBeVisible();
  expect(sent('confirmCheck')).toMatchObject([
    { taskbillNo: 'PS1', itemId: 0, checkCount: 1 },
    { itemId: 1, checkCount: 4 },
  ]);

  await phone.getByText('报缺', { exact: true }).first().click();
  await phone.getByText('完成', { exact: true }).click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('撤销报缺')).toBeVisible();
  expect(sent('confirmLack')).toMatchObject([{ itemId: 2, reportCount: 1, reason: '仓库缺货' }]);

  open('ViewMainCheckContainerList');
  await phone.getByText('全部核完').click();
  await expect.element(phone.getByText('还有43件商品未核，确认全部核完吗？')).toBeVisible();
  await phone.getByText('全部核完').last().click();
  await expect.element(phone.getByText('已完成')).toBeVisible();
  expect(sent('confirmCompleted')).toMatchObject([{ isConfirmed: 0 }, { isConfirmed: 1 }]);
});

test('a refused check leaves its row, and the list loads again; a second press while it runs sends nothing', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewMainCheckGoodsList');
  const check = phone.getByText('核货', { exact: true });
  await check.nth(2).click();
  await expect.element(phone.getByText('配送商户3家')).toBeVisible();
  gateway.next({ path: 'confirmCheck', delay: 300 });
  const yes = check.last().element() as HTMLElement;
  for (const pressed of [yes, yes]) pressed.click();
  await expect.element(phone.getByText('仓库还没有分拣这个商品，请稍后再核')).toBeVisible();
  expect(sent('confirmCheck')).toMatchObject([{ itemId: 2, filter: {} }]);
  await phone.getByText('知道了').click();
  await expect.element(phone.getByText('冷冻鸡翅中').first()).toBeVisible();
  await expect.element(phone.getByText('已核：0')).toBeVisible();
  expect(sent('query')).toHaveLength(2);
});

test('goods are found by their code, and only when the driver searches', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewMainCheckSearchGoods');
  await phone.getByPlaceholder('请输入编码查询').fill('10044');
  expect(sent('query')).toHaveLength(0);
  await phone.getByText('搜索', { exact: true }).click();
  await expect.element(phone.getByText('冰鲜鲈鱼')).toBeVisible();
  expect(sent('query')).toMatchObject([{ searchContent: '10044', pageNum: 1, pageSize: 30, fromIds: '' }]);
});

test('a quality report is sent when it is complete, and is still there after another task was put off', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  const context = { sampleTask: 'quality', executePointParam: '{"taskbillNo":"PS1"}' };
  open('ViewMainCheckQuality', context);
  const submit = phone.getByText('提交', { exact: true });
  await submit.click();
  await expect.element(phone.getByText('请选择需要质检的数量')).toBeVisible();

  await phone.getByLabelText('增加').click();
  await phone.getByRole('textbox').first().fill('');
  await submit.click();
  await expect.element(phone.getByText('请选择需要质检的数量')).toBeVisible();
  await phone.getByLabelText('增加').click();
  await phone.getByText('请选择原因').click();
  await phone.getByText('大小不均').click();
  hostSimulator.nextPhoto('货物');
  await phone.getByText('上传图片', { exact: true }).click();
  await phone.getByRole('button', { name: '拍照' }).click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  const isClosed = () => vi.waitFor(() => expect(hostSimulator.state().containers).toHaveLength(0));
  const alertButtons = [{ name: '稍后', buttonType: 'cancel' }];
  gateway.next({ path: 'additionTaskSubmit', answer: { ret: 1, data: { alertCode: 100, alertButtons } } });
  await submit.click();
  await phone.getByText('稍后').click();
  await isClosed();
  open('ViewMainCheckQuality', context);
  await submit.click();
  await isClosed();

  const report = sent('additionTaskSubmit')[1];
  expect(report).toMatchObject(context);
  expect(JSON.parse(report.commitFormBody)).toEqual({
    photoArray: [expect.any(String)],
    remarkContent: '',
    business: { id: 7 },
    photoMinCount: 1,
    sortedNum: 12,
    packWeight: 5,
    reasons: [{ code: 2, name: '大小不均' }],
    diffNum: 1,
  });
});
