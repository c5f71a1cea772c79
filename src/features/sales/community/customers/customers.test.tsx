import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { forgetRun } from '#/shell/common/doubts';
import { keptForm } from '#/shell/sales/keptForm';
import { isLogin } from '#/shell/sales/session';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressAgain, pressBack } from '#dev/testing';

test('a call to a customer becomes a visit, also when it is written down while it rings', async () => {
  const { open, sent } = await salesPhone();
  open('ViewCTDetail', { kp_id: 7301, position_id: 7105 });
  for (const tab of ['电话拜访', '见面拜访']) await page.getByText(tab).first().click();
  const number = page.getByText('139****3001');
  await pressAgain(number, { times: 2, every: 300 });
  await page.getByText('呼叫').click();
  await page.getByText('挂断').click();
  await page.getByText('未接通').click();
  await expect.poll(() => sent('saveKPTelVisitRecord')).toHaveLength(1);
  const [call] = sent('saveKPTelVisitRecord');
  expect(call).toMatchObject({ kp_id: 7301, status: 0 });
  expect(call.duration).toBeGreaterThan(0);
  expect(call.duration).toBeLessThan(600);
  await page.getByText('电话拜访').click();
  await expect.element(page.getByText('电话未接通,无拜访内容')).toBeVisible();
});

test('what was typed of a new customer is only lost when the user agrees, and he is asked nothing once it is stored', async () => {
  const { phone, open } = await salesPhone();
  const question = page.getByText('离开后目前填写的内容将不被保留');
  open('ViewClientThread');
  await phone.getByLabelText('新增').click();
  const type = (place: number, text: string) => phone.getByPlaceholder('请输入').nth(place).fill(text);
  await type(0, '蜀味轩');
  await pressBack();
  await expect.element(question).toBeVisible();
  await page.getByText('取消').click();
  await type(2, '李老板');
  await type(3, '13900012345');
  await phone.getByText('保存').click();
  await expect.element(page.getByText('操作成功')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('李老板')).toBeVisible();
  await expect.element(question).not.toBeInTheDocument();
});

test('a new customer who is visited at once is stored once, also when the visit fails at first', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  // The visit waits until the phone knows where it is.
  hostSimulator.set('positionDelay', 2);
  open('ViewCTAddAndedit');
  const type = (place: number, text: string) => phone.getByPlaceholder('请输入').nth(place).fill(text);
  await type(0, '蜀味轩');
  await type(2, '李老板');
  await type(3, '13900012345');
  await phone.getByText('见面拜访').click();
  await phone.getByPlaceholder('请输入不少于5个字的内容').fill('想看看冻品的价格');
  gateway.next({ path: 'vistSaveKp', answer: { ret: 0, error: { code: 7, msg: '请稍后再试' } } });
  await phone.getByText('提交').click();
  await page.getByText('确定').click();
  await phone.getByText('提交').click();
  await expect.poll(() => sent('vistSaveKp')).toHaveLength(2);
  await expect.element(phone.getByText('见面拜访')).not.toBeInTheDocument();
  expect(sent('clueSaveClue')).toHaveLength(1);
  expect(sent('vistSaveKp')[0].gis).toEqual({ lat: expect.any(Number), lng: expect.any(Number) });
});

test('a visit that may have arrived is there again for who looks for it, until he gives it up or sends it again', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  await isLogin();
  const text = '想看看冻品的价格';
  const field = phone.getByPlaceholder('请输入不少于5个字的内容').last();
  open('ViewCTFaceVisit', { kp_id: 7301 });
  await field.fill(text);
  gateway.next({ path: 'vistSaveKp', lost: true });
  await phone.getByText('提交', { exact: true }).click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  hostSimulator.back();
  await expect.element(field).not.toBeInTheDocument();
  forgetRun();
  open('ViewCTFaceVisit', { kp_id: 7301 });
  await expect.element(field).toHaveValue(text);
  await field.fill('又去了一次，谈妥了价格');
  await phone.getByText('提交', { exact: true }).last().click();
  await page.getByText('再次提交', { exact: true }).click();
  await expect
    .poll(() => sent('vistSaveKp'))
    .toMatchObject([{}, { visit_content: '又去了一次，谈妥了价格' }]);
  await expect.poll(() => keptForm('customer 7301').read()).toBeUndefined();

  open('ViewCTFaceVisit', { kp_id: 7301 });
  await field.fill(text);
  gateway.next({ path: 'vistSaveKp', answer: { ret: 0, error: { msg: '今天已拜访' } } });
  await phone.getByText('提交', { exact: true }).last().click();
  await expect.element(phone.getByText('今天已拜访')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  hostSimulator.back();
  await page.getByText('确定', { exact: true }).click();
  await expect.poll(() => keptForm('customer 7301').read()).toBeUndefined();
});

test("a customer's form that comes back keeps what a colleague has changed meanwhile", async () => {
  const { phone, open } = await salesPhone();
  await isLogin();
  const field = (place: number) => phone.getByPlaceholder('请输入').nth(place);
  const clueInfo = { id: 7301, company_name: '蜀味轩', person_name: '李老板', phone: '13900012345' };
  open('ViewCTAddAndedit', { clueInfo });
  await field(2).fill('李经理');
  await field(5).fill('采购部');
  open('ViewCTAddAndedit', { clueInfo: { ...clueInfo, person_name: '王老板', phone: '13900054321' } });
  await expect.element(field(-3)).toHaveValue('采购部');
  await expect.element(field(-5)).toHaveValue('13900054321');
  await expect.element(field(-6)).toHaveValue('王老板');
});
