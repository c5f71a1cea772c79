import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { poiVisits } from './shared/VisitStore';

const companyId = 800100;

test('a call becomes a visit by phone, and the visit that was folded away stays as it was', async () => {
  const { phone, open, sent, gateway } = await salesPhone();
  // Keeps the question away that a salesperson gets who is too far off.
  const nearEnough = { path: 'checkApply', answer: { ret: 1, data: { code: 9 } } };
  gateway.next(nearEnough);
  open('ViewNewStoreDetail', { companyId });
  await phone.getByRole('button', { name: '我要拜访' }).click();
  const notes = phone.getByPlaceholder('请输入不少于5个字的内容');
  await notes.fill('老板不在，下午再来');
  await phone.getByRole('button', { name: '收起' }).click();

  await phone.getByText('电话', { exact: true }).click();
  await phone.getByText('张建国').click();
  await phone.getByText('呼叫').click();
  await phone.getByText('挂断').click();
  await phone.getByText('已接通').click();
  await phone.getByText('催单').click();
  const submit = phone.getByRole('button', { name: '提交' });
  await notes.fill('明天订');
  await expect.element(submit).toBeDisabled();
  await notes.fill('明天下单两箱');
  gateway.next({ path: 'saveTelVisitRecord', answer: { ret: 0, message: '稍后再试' } });
  await submit.click();
  // The refusal has to be read; nothing that was typed is lost.
  const read = phone.getByText('确定', { exact: true });
  await read.click();
  gateway.next({ path: 'saveTelVisitRecord', lost: true });
  await submit.click();
  await read.click();
  // It may be stored: what is changed now would make another visit of the same call.
  await notes.fill('明天下单三箱');
  await submit.click();
  await phone.getByText('取消').click();
  const close = phone.getByLabelText('关闭').last();
  await close.click();
  const question = phone.getByText('商户是否接通');
  await expect.element(question).not.toBeInTheDocument();
  const call = { status: 1, visit_reason: ['2'], comment: '明天下单两箱', visit_person_name: '张建国' };
  expect(sent('saveTelVisitRecord')).toEqual([call, call].map(body => expect.objectContaining(body)));

  gateway.next(nearEnough);
  await phone.getByRole('button', { name: '继续拜访' }).click();
  await expect.element(notes).toHaveValue('老板不在，下午再来');
  await phone.getByRole('button', { name: '收起' }).click();
  // Whoever has looked in vain finds what he wrote.
  await expect.element(notes).toHaveValue('明天下单三箱');
  await close.click();
  await read.click();
  await expect.element(question).not.toBeInTheDocument();

  open('ViewVisitList', { companyId });
  await phone.getByText('电话拜访').click();
  await phone.getByText('已接通').first().click();
  await expect.element(phone.getByText('明天下单两箱')).toBeVisible();
});

test('a manager sees what the salesperson sees, with the checks', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[1] });
  open('ViewVisitDetail', { companyId, visitId: 70000, type: 'SALER', saleId: 60101, positionId: 1 });
  await expect.element(phone.getByText('核查记录')).toBeVisible();
  await expect.element(phone.getByText('查看陪访详情')).toBeVisible();
  expect(sent('getAccompRecordById')).toEqual([expect.objectContaining({ mock_bd_id: 60101 })]);
});

test('the overview asks for the chosen period, once for each tab', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewVisitRecordAll', { type: 'kp_visit_overview' });
  const asked = () => sent('getVisitRecordList').map(({ navigateFlag }) => navigateFlag);
  await phone.getByText('到店拜访').click();
  await expect.poll(asked).toEqual(['kp_visit_overview', 'com_visit_overview']);
  await phone.getByText('KP拜访').click();
  await phone.getByText(dayjs().format('YYYY-MM-DD'), { exact: true }).click();
  await phone.getByRole('tab', { name: '周', exact: true }).click();
  await phone.getByText('确定').click();
  await expect
    .poll(() => sent('getVisitRecordList').at(-1))
    .toMatchObject({
      navigateFlag: 'kp_visit_overview',
      start_date: dayjs().startOf('week').format('YYYYMMDD'),
      date_type: 2,
      page: 0,
    });
});

test('the first contact of a place is its owner', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewInterviewPoiList', { poi_id: 800130 });
  await expect.element(phone.getByText('暂无联系人，请添加')).toBeVisible();
  const { store, release } = poiVisits.take(800130);
  for (const name of ['王老板', '李经理']) await store.addLink({ name, phone: '139 0003 1234' });
  release();
  expect(sent('addContact').map(({ name, is_master }) => [name, is_master])).toEqual([
    ['王老板', 1],
    ['李经理', 0],
  ]);
});
