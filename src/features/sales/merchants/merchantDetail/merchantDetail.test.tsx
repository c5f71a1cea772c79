import { expect, test } from 'vitest';
import { getText } from '#/platform/storage';
import { isLogin } from '#/shell/sales/session';
import { userWork } from '#/shell/sales/userWork';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { store } from '#dev/simulator/services/storage';
import { guardOpen, pressBack } from '#dev/testing';
import { MerchantStore } from './shared/MerchantStore';

const first = { id: '800100', address: /^北京市朝阳区望京西路1号/ };
const publicId = '800103';
const second = { id: '800102', address: /^北京市朝阳区中关村南大街27号/ };

test('two merchants opened one above the other keep their own record, and buttons act on the one that shows', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  // What is told of the first merchant comes only after the second one has been opened.
  gateway.next({ path: 'storeInfo', delay: 2500 });
  open('ViewNewStoreDetail', { companyId: first.id });
  await expect.poll(() => sent('storeInfo')).toHaveLength(1);
  open('ViewNewStoreDetail', { companyId: second.id });
  await expect.element(phone.getByText(second.address)).toBeVisible();
  await expect.element(phone.getByText(first.address)).toBeInTheDocument();
  await phone.getByText('知道了').click();
  await expect.element(phone.getByText(second.address)).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText(second.address)).not.toBeInTheDocument();
  await expect.element(phone.getByText(first.address)).toBeVisible();
  await phone.getByRole('tab', { name: '新品' }).click();
  await expect
    .poll(() => sent('getRecommondTop3Item').at(-1))
    .toMatchObject({ company_id: first.id, top_category_name_en: 'new' });
});

test('what shows of a merchant stays where it is when more comes in', async () => {
  const { phone, gateway, open, answered } = await salesPhone();
  gateway.next({ path: 'storeConfig', delay: 500 });
  gateway.next({ path: 'getCategorySpread', delay: 500 });
  open('ViewNewStoreDetail', { companyId: first.id });
  const topOf = async (text: string | RegExp) => {
    const part = phone.getByText(text).first();
    await expect.element(part).toBeVisible();
    return part.element().getBoundingClientRect().top;
  };
  const before = [await topOf(first.address), await topOf('品类新开')];
  await answered('getCategorySpread');
  expect([await topOf(first.address), await topOf('品类新开')]).toEqual(before);
});

test('a salesperson takes on what the merchant needs of a category, once he has confirmed it', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  open('ViewNewStoreDetail', { companyId: first.id });
  const free = phone.getByRole('button', { name: '捡取' });
  await free.first().click();
  await phone.getByText('取消').click();
  await free.first().click();
  gateway.next({ path: 'getCategorySpread', delay: 2500 });
  await phone.getByText('确定').click();
  // He needn't wait until the first one shows as his.
  await free.nth(1).click();
  await phone.getByText('取消').click();
  await expect.poll(() => phone.getByText('我负责的').elements()).toHaveLength(2);
  expect(sent('claimCategory')).toEqual([expect.objectContaining({ need_id: 2, company_id: first.id })]);
  // He also has what he took on without hearing of it.
  gateway.next({ path: 'claimCategory', lost: true });
  await free.click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  await phone.getByText('确定').click();
  await expect.poll(() => phone.getByText('我负责的').elements()).toHaveLength(3);
});

test('a merchant who was opened without a network is whole when it is back', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'storeConfig', status: 502 });
  open('ViewNewStoreDetail', { companyId: second.id });
  await expect.element(phone.getByText('加载失败，点击重试')).toBeVisible();
  hostSimulator.set('network', 'none');
  await Promise.resolve();
  hostSimulator.set('network', '4g');
  await expect.element(phone.getByText('即将掉落私海')).toBeVisible();
  for (const part of ['捡取', '品类新开', '当日积分'])
    await expect.element(phone.getByText(part, { exact: true }).first()).toBeInTheDocument();
});

test('what was bought in a month stays when the answer for a day comes late', async () => {
  const { phone, gateway, open, sent, answered } = await salesPhone();
  const ofDay = [{ class1_name: '昨天的白菜', value: '12.00' }];
  gateway.next({ path: 'getOrderCategory', delay: 1500, answer: { ret: 1, data: ofDay } });
  open('ViewNewStoreDetail', { companyId: first.id });
  await expect.poll(() => sent('getOrderCategory')).toHaveLength(1);
  await phone.getByRole('tab', { name: '月' }).click();
  const share = phone.getByText(/^占比[\d.]+%$/).first();
  await expect.element(share).toBeInTheDocument();
  await answered('getOrderCategory');
  await expect.element(share).toBeInTheDocument();
  await expect.element(phone.getByText('昨天的白菜')).not.toBeInTheDocument();
});

test('a merchant of nobody is added, planned and, in the old version, shown in place of the new one', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewNewStoreDetail', { companyId: publicId });
  const choose = async (entry: string) => {
    await phone.getByLabelText('更多').click();
    await phone.getByText(entry).click();
  };
  await expect.element(phone.getByRole('button', { name: '公海拜访' })).toBeVisible();
  await choose('添加私海');
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByRole('button', { name: '我要拜访' })).toBeVisible();
  await choose('加入拜访计划');
  await expect.element(phone.getByText('加入计划成功')).toBeVisible();
  expect(sent('addVisitPlan')).toEqual([expect.objectContaining({ company_id: publicId })]);
  await choose('旧版详情');
  await expect.element(phone.getByText('切换新版')).toBeVisible();
  await expect.element(phone.getByText('商品需求')).not.toBeInTheDocument();
});

test('the back key asks before the notes of a folded visit are lost', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Nobody asks about the distance then.
  const sameAddress = { path: 'checkApply', answer: { ret: 1, data: { code: 9 } } };
  const notes = phone.getByPlaceholder('请输入不少于5个字的内容');
  const foldAndGoBack = async () => {
    await phone.getByText('收起', { exact: true }).last().click();
    await expect.element(notes).not.toBeInTheDocument();
    await pressBack();
    await expect.element(phone.getByText('确定离开')).toBeVisible();
  };
  open('ViewPage404');
  open('ViewNewStoreDetail', { companyId: first.id });
  gateway.next(sameAddress);
  await phone.getByRole('button', { name: '我要拜访' }).click();
  await notes.fill('老板要换供应商');
  await foldAndGoBack();
  gateway.next(sameAddress);
  await phone.getByText('继续拜访').last().click();
  await expect.element(notes).toHaveValue('老板要换供应商');
  await foldAndGoBack();
  await phone.getByText('确定离开').click();
  await expect.element(phone.getByText(first.address)).not.toBeInTheDocument();
});

test('a call from the page becomes a visit by phone, unless it was called off, also when the phone ends the app meanwhile', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewNewStoreDetail', { companyId: first.id });
  const dial = async (answer: string) => {
    await phone.getByLabelText('打电话').click();
    await phone.getByText('139****').first().click();
    await phone.getByText(answer, { exact: true }).last().click();
    hostSimulator.call(1);
  };
  const question = phone.getByText('商户是否接通');
  await dial('取消');
  await guardOpen();
  await expect.element(question).not.toBeInTheDocument();
  await dial('呼叫');
  await expect.element(question).toBeVisible();
  await phone.getByText('挂断').click();
  userWork.handOver('nobody');
  await isLogin();
  await expect.element(question).not.toBeInTheDocument();
  open('ViewNewStoreDetail', { companyId: first.id });
  await phone.getByText('未接通').click();
  await expect.element(question).not.toBeInTheDocument();
  const call = {
    status: 0,
    comp_name: expect.stringContaining('老张川菜馆'),
    visit_person_phone: expect.stringMatching(/^139/),
  };
  expect(sent('saveTelVisitRecord')).toEqual([expect.objectContaining(call)]);
});

test('a category that he may begin to buy shows how far it has come, also when a link names only its type', async () => {
  const { phone, open, sent } = await salesPhone();
  const row = { status: 3, class_name: '酒水', open_desc: '下单 7/10天' };
  open('ViewNewCategory', { companyId: first.id, ...row });
  await expect.element(phone.getByText('下单 7/10天')).toBeVisible();
  await expect.element(phone.getByText('留存中')).toBeVisible();
  expect(sent('getNewOpenDetail')).toHaveLength(0);
  open('ViewNewCategory', { companyId: first.id, class_type: '5' });
  await expect.element(phone.getByText(/^近30天下单 \d+\/10天$/)).toBeVisible();
});

test('how large his business is can be told and taken back', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewNewCategory', { companyId: first.id });
  await expect.element(phone.getByText('品类新开')).toBeVisible();
  const merchant = new MerchantStore(first.id);
  await merchant.detail.reload();
  expect(merchant.storeScale).toEqual(['1']);
  await merchant.submitStoreScale(['3']);
  expect(merchant.storeScale).toEqual(['3']);
  await merchant.submitStoreScale();
  expect(sent('editCompany').map(({ store_scale }) => store_scale)).toEqual(['3', 0]);
});

test('a newcomer is guided through the page once', async () => {
  store('newDetailGuideStatus', null);
  const { phone, open } = await salesPhone();
  open('ViewNewStoreDetail', { companyId: first.id });
  const next = phone.getByLabelText('下一步');
  await expect.element(next).toBeVisible();
  for (let step = 0; step < 4; step += 1) {
    const image = () => next.element().innerHTML;
    const shown = image();
    await next.click();
    if (step < 3) await expect.poll(image).not.toBe(shown);
  }
  await expect.element(next).not.toBeInTheDocument();
  expect(await getText('newDetailGuideStatus')).toBe('1');
});
