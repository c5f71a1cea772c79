import { expect, onTestFinished, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { router } from '#/platform/router';
import { forgetRun } from '#/shell/common/doubts';
import { keptForm } from '#/shell/sales/keptForm';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { isLogin } from '#/shell/sales/session';
import { signOut } from '#/shell/sales/signOut';
import { userWork } from '#/shell/sales/userWork';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { signInSales } from '#dev/simulator/services/storage';
import { pressBack } from '#dev/testing';
import { readDistance } from './shared/form/position';
import { merchantVisits } from './shared/VisitStore';

const refusal = { answer: { ret: 0, message: '稍后再试' } };

/** The form of a visit to a merchant that began on a bad network, with everything in it but the tasks. */
async function filledVisit(companyId: number, person = salespeople[0], hasTasks = true) {
  const run = await salesPhone({ person });
  const { phone } = run;
  run.gateway.next({ path: 'checkApply', answer: { ret: 1, data: { code: 9 } } });
  for (const path of ['getReasonMenu', 'allTaskList']) run.gateway.next({ path, status: 502 });
  // The page may ask for them again at any time.
  if (!hasTasks) run.gateway.next({ path: 'allTaskList', answer: { ret: 1, data: { row: [] } }, times: 9 });
  run.open('ViewVisitHome', { companyId });
  hostSimulator.nextPhoto('门脸');
  await phone.getByText('上传图片').click();
  await phone.getByText('加载失败，点击重试').click();
  await phone.getByText('日常拜访').click();
  await phone.getByPlaceholder('请输入不少于5个字的内容').fill('与老板核对了采购计划');
  await phone.getByText('被访人').click();
  await phone.getByText('采购小周').click();
  await expect.element(phone.getByText('手机号')).toBeVisible();
  return run;
}

test('a visit is stored once, and not before its tasks are done, whatever the network loses', async () => {
  const { phone, gateway, sent } = await filledVisit(800106);
  await phone.getByText('提交').click();
  await phone.getByText('确定').click();
  expect(sent('saveVisitRecord')).toEqual([]);

  await phone.getByText('今日任务').click();
  for (const name of [/^满赠/, /^优惠券/, /更新菜单/, /张贴海报/])
    await phone.getByRole('checkbox', { name }).click();
  await phone.getByText('确定').click();
  gateway.next({ path: 'saveVisitRecord', ...refusal });
  await phone.getByText('提交').click();
  await phone.getByText('确定').click();
  // Nothing is lost; pressing again stores it.
  gateway.next({ path: 'completeTasks', ...refusal });
  await phone.getByText('提交').click();
  await phone.getByText('确定').click();
  const sendTasksAgain = phone.getByText('重新提交任务');
  await expect.element(sendTasksAgain).toBeVisible();
  // The visit itself is stored: should the phone end the app now, it doesn't come back.
  expect(await keptForm('merchant 800106').read()).toBeUndefined();
  await sendTasksAgain.click();
  await expect.element(phone.getByText('门脸照片')).not.toBeInTheDocument();
  expect(sent('completeTasks').map(({ infos }) => Object.keys(infos).length)).toEqual([4, 4]);
  expect(sent('saveVisitRecord')).toHaveLength(2);
  expect(sent('saveVisitRecord').at(-1)).toMatchObject({
    comp_id: '800106',
    is_poi: 0,
    visit_reason: ['1'],
    visit_content: '与老板核对了采购计划',
    contact_phone: '13900039999',
  });
});

test('a manager, who can do none of the tasks, stores his visit without', async () => {
  const { phone, sent } = await filledVisit(800106, salespeople[1]);
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('门脸照片')).not.toBeInTheDocument();
  expect(sent('saveVisitRecord')).toHaveLength(1);
  expect(sent('completeTasks')).toEqual([]);
});

test('a visit that may have arrived comes back after the phone has ended the app, and is sent again only on demand', async () => {
  const { phone, gateway, open, sent } = await filledVisit(800103, salespeople[0], false);
  gateway.next({ path: 'saveVisitRecord', lost: true });
  await phone.getByText('提交', { exact: true }).click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  // The phone ends the app.
  forgetRun();
  userWork.handOver('nobody');
  await isLogin();
  gateway.next({ path: 'checkApply', answer: { ret: 1, data: { code: 9 } }, times: 9 });
  open('ViewVisitHome', { companyId: 800103 });
  const content = phone.getByPlaceholder('请输入不少于5个字的内容').last();
  await expect.element(content).toHaveValue('与老板核对了采购计划');
  await content.fill('老板改了主意，不换供应商');
  await phone.getByText('提交', { exact: true }).last().click();
  await phone.getByText('再次提交', { exact: true }).click();
  await expect
    .poll(() => sent('saveVisitRecord'))
    .toMatchObject([{}, { visit_content: '老板改了主意，不换供应商' }]);
});

test('who leaves a visit to see whether it has arrived finds it again once', async () => {
  const { phone, gateway, open } = await filledVisit(800103, salespeople[0], false);
  gateway.next({ path: 'saveVisitRecord', lost: true });
  await phone.getByText('提交', { exact: true }).click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  const content = phone.getByPlaceholder('请输入不少于5个字的内容');
  await phone.getByLabelText('关闭').click();
  await expect.element(content).not.toBeInTheDocument();
  gateway.next({ path: 'checkApply', answer: { ret: 1, data: { code: 9 } }, times: 9 });
  open('ViewVisitHome', { companyId: 800103 });
  await expect.element(content).toHaveValue('与老板核对了采购计划');
  await phone.getByLabelText('关闭').click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(content).not.toBeInTheDocument();
  expect(await keptForm('merchant 800103').read()).toBeUndefined();
});

test('who leaves a visit that is on its way is asked nothing, and finds it again when it is refused', async () => {
  const { phone, gateway, open } = await salesPhone();
  open('ViewPage404');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  const { store, release } = merchantVisits.take(800108);
  onTestFinished(release);
  store.setImages(['door']);
  store.chooseContact({ contact_id: 1, name: '采购小周', phone: '13900039999' }, 0);
  gateway.next({ path: 'saveVisitReach', ...refusal });
  const sending = store.saveVisitReach({ comp_name: '', point: {} });
  expect(store.wouldBeLost).toBe(false);
  store.leave();
  await expect(sending).rejects.toBeDefined();
  expect([store.isVisiting, store.formData.contact_name]).toEqual([true, '采购小周']);
});

test('a reminder to visit takes the open form over whatever lies above it, which stays', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  const reminder = { page: 'ViewVisitHome', params: { companyId: 800108 } };
  const modules = () => router.entries.length;
  gateway.next({ path: 'checkApply', answer: { ret: 1, data: { code: 9 } }, times: 9 });
  open('ViewVisitHome', reminder.params);
  const content = phone.getByPlaceholder('请输入不少于5个字的内容');
  await content.fill('老板不在');
  // Who has it before him is there already.
  hostSimulator.push(reminder, 'open');
  await expect.poll(() => sent('messageMarkRead')).toHaveLength(1);
  await expect.poll(modules).toBe(1);
  await phone.getByText('被访人').click();
  await phone.getByText('新增').click();
  const name = phone.getByPlaceholder('请输入', { exact: true }).first();
  await name.fill('王老板');
  hostSimulator.push(reminder, 'open');
  await expect.poll(() => navigatorRegistry.visibleRoute()?.routeName).toBe('ViewVisitHome');
  // There is one form, with what was typed.
  await expect.element(content).toHaveValue('老板不在');
  await phone.getByText('收起').click();
  await expect.poll(modules).toBe(1);
  await expect.element(name).toHaveValue('王老板');
});

test('a session that runs out on the last press leaves the form to who signs in again, until he signs out', async () => {
  const { phone, gateway, open } = await filledVisit(800104, salespeople[0], false);
  const content = phone.getByPlaceholder('请输入不少于5个字的内容');
  const reopen = async () => {
    signInSales(salespeople[0]);
    await isLogin();
    open('ViewVisitHome', { companyId: 800104 });
    await expect.element(phone.getByText('请填写拜访详情')).toBeVisible();
  };
  gateway.next({ path: 'saveVisitRecord', answer: { ret: 0, error: { code: 1024 } } });
  await phone.getByText('提交').click();
  await expect.element(phone.getByPlaceholder('请输入密码')).toBeVisible();
  await reopen();
  await expect.element(content).toHaveValue('与老板核对了采购计划');
  await expect.element(phone.getByText('手机号')).toBeVisible();
  signOut();
  await expect.element(phone.getByText('请填写拜访详情')).not.toBeInTheDocument();
  await reopen();
  await expect.element(content).toHaveValue('');
});

test('who began a visit without a network is asked about the distance when the merchant is known', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'getCompanyDetailNew', status: 502 });
  open('ViewVisitHome', { companyId: 800100 });
  await expect.element(phone.getByText('定位不准吗？如不准请点击刷新')).toBeVisible();
  hostSimulator.set('network', 'none');
  await Promise.resolve();
  hostSimulator.set('network', '4g');
  await expect.element(phone.getByText('您当前定位不在商户范围内，不可提交拜访')).toBeVisible();
});

test('a visit waits for the position that is looked for, and has one without words for it', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  gateway.next({ path: 'checkApply', answer: { ret: 1, data: { code: 9 } } });
  const { store, release } = merchantVisits.take(800108);
  onTestFinished(release);
  store.setImages(['door']);
  store.formChange('visit_reason', ['1']);
  store.formChange('visit_content', '老板说别家更便宜');
  store.chooseContact({ contact_id: 1, name: '采购小周', phone: '13900039999' }, 0);
  const position = { location: { latitude: 39.98, longitude: 116.31, address: '' } };
  vi.spyOn(host.location, 'position').mockImplementation(
    () => new Promise(resolve => setTimeout(() => resolve(position), 700)),
  );
  open('ViewVisitHome', { companyId: 800108, isInternation: true });
  await phone.getByText('提交').click();
  await expect
    .poll(() => sent('saveVisitRecord'))
    .toMatchObject([{ gis_address: '已定位', point: { lat: 39.98, lon: 116.31 } }]);
});

test('who wants to tip off after a visit gets to it before the visit closes, which never comes back as an empty form', async () => {
  const { phone, gateway, open } = await salesPhone();
  const { store, release } = merchantVisits.take(800108);
  store.formChange('comp_images', ['door']);
  store.formChange('visit_reason', ['1']);
  store.formChange('visit_content', '老板说别家更便宜');
  store.chooseContact({ contact_id: 1, name: '采购小周', phone: '13900039999' }, 0);
  gateway.next({ path: 'checkApply', answer: { ret: 1, data: { code: 9 } } });
  gateway.next({ path: 'allTaskList', answer: { ret: 1, data: { row: [] } } });
  open('ViewVisitHome', { companyId: 800108 });
  await phone.getByText('提交').click();
  await phone.getByText('我要爆料').click();
  await expect.element(phone.getByText('爆料对象')).toBeVisible();
  // Had the phone ended the app now, the form would be opened anew with what it knows.
  const [visit] = navigatorRegistry.navigatorStacks()[0].state?.routes ?? [];
  open('ViewVisitHome', visit.params);
  await expect.element(phone.getByText('拜访已提交')).toBeVisible();
  await expect.poll(() => hostSimulator.state().containers).toHaveLength(1);
  await pressBack();
  await expect.element(phone.getByText('门脸照片')).not.toBeInTheDocument();
  release();
});

test('the form keeps to the rules for its merchant, whoever has opened it', async () => {
  const { phone, open } = await salesPhone();
  hostSimulator.set('fakeLocationApp', '位置模拟器');
  open('ViewVisitHome', { companyId: 800106 });
  await expect.element(phone.getByText(/虚拟定位软件"位置模拟器"/)).toBeVisible();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('门脸照片')).not.toBeInTheDocument();
  hostSimulator.set('fakeLocationApp', '');
  // He is visited in two steps.
  open('ViewVisitHome', { companyId: 800112 });
  await expect.element(phone.getByRole('button', { name: '拍照签到' })).toBeVisible();
});

test('what was typed for a merchant stays with him, and with the salesperson who folded it away', async () => {
  userWork.handOver('the first one');
  const { store, release } = merchantVisits.take(1);
  store.formChange('visit_content', '老板不在');
  store.changeVisitingStatus(true);
  release();
  const contentOf = (merchant: number) => {
    const taken = merchantVisits.take(merchant);
    taken.release();
    return taken.store.formData.visit_content;
  };
  expect([contentOf(2), contentOf(1)]).toEqual(['', '老板不在']);
  userWork.handOver('the next one');
  expect(contentOf(1)).toBe('');
});

test.each([
  ['', '', false],
  ['300m', '300米', false],
  ['301m', '301米', true],
  ['1.50km', '1千米', true],
  ['>99km', '>99km', true],
])('%s from a merchant reads "%s"; too far: %s', (distance, shown, isOut) => {
  expect(readDistance(distance)).toEqual({ shown, isOut });
});

test('a manager who came along is forgotten when nobody did', () => {
  const { store, release } = merchantVisits.take(1);
  store.switchAccompanied(true);
  store.chooseManager(1, { user_id: 60102, user_name: '孙海涛', phone: '13900060102' });
  expect(store.formData).toMatchObject({ switchValue: true, accomp_name: '孙海涛', accomp_id: 60102 });
  store.chooseManager(0);
  expect(store.formData).toMatchObject({ accomp_name: '', accomp_id: '', accomp_phone: '' });
  release();
});

test('a visit to a place that is no merchant yet is stored with who was added there', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  open('ViewVisitPoi', { companyId: 800180 });
  hostSimulator.nextPhoto('门脸');
  await phone.getByLabelText('添加照片').click();
  await phone.getByText('开发新客').click();
  await phone.getByPlaceholder('请输入不少于5个字的内容').fill('新店');
  await phone.getByText('被访人').click();
  await expect.element(phone.getByText('暂无联系人，请添加')).toBeVisible();
  await phone.getByText('新增').click();
  await phone.getByPlaceholder('请输入', { exact: true }).first().fill('王老板');
  await phone.getByPlaceholder('请输入', { exact: true }).last().fill('13900001111');
  gateway.next({ path: 'listContact', delay: 1500 });
  await phone.getByText('保存').click();
  // Nobody can give him up any more.
  await expect.poll(() => hostSimulator.state().loading).not.toBeNull();
  expect(sent('addContact')).toEqual([]);
  await expect.element(phone.getByText('王老板')).toBeVisible();
  await phone.getByText('王老板').click();
  await expect.element(phone.getByText('手机号')).toBeVisible();
  await phone.getByRole('button', { name: '提交' }).click();
  await expect.element(phone.getByText('王老板')).not.toBeInTheDocument();
  expect(sent('saveVisitRecord')).toMatchObject([
    { comp_id: '800180', is_poi: 1, contact_name: '王老板', visit_reason: ['1'] },
  ]);
});
