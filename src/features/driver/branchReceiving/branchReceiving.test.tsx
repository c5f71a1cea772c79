/*
 * Tests receiving by code, searching baskets, reporting shortages and the making of waybill cards.
 * The page tests run against a simulated host and gateway and check the requests sent as well as
 * the screen. The last test calls waybillCard directly, without a page.
 */
import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { waybillCard } from './waybillGoods';

test('a container received by code shows in the list; a refused code changes nothing', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewSupplierList', { taskbillNo: 'RW1' });
  await expect.element(phone.getByText('绿源蔬菜合作社')).toBeVisible();
  // Enters a code in the dialog and presses both 确认 and 确定, in that order.
  const typeCode = async (code: string) => {
    await phone.getByText('输入编码收货').click();
    await phone.getByPlaceholder('请输入容器的13位编码').fill(code);
    await phone.getByText('确认').click();
    await phone.getByText('确定').click();
  };

  await typeCode('nothing');
  await expect.element(phone.getByText('未找到该编码，请核对')).toBeVisible();
  expect(hostSimulator.calls('vibrate').at(-1)?.args).toEqual(['failure']);
  // Counted after the refused code, so that the growth checked below comes from the accepted one.
  const loads = sent('getReceivingSupplierList').length;

  await typeCode('RQ00000000003');
  await expect.element(phone.getByText('收货成功')).toBeVisible();
  await expect.element(phone.getByText('容器编码：RQ00000000003')).toBeVisible();
  expect(hostSimulator.calls('vibrate').at(-1)?.args).toEqual(['success']);
  expect(sent('receiveByScanCode').at(-1)).toMatchObject({ codeStr: 'RQ00000000003', taskbillNo: 'RW1' });
  await vi.waitFor(() => expect(sent('getReceivingSupplierList').length).toBeGreaterThan(loads));
  // The result card must go away without a press.
  await expect.element(phone.getByText('收货成功')).not.toBeInTheDocument();
  await phone.getByText('运单商品').last().click();
  await expect.element(phone.getByText('鲜鸡蛋')).toBeVisible();
});

test('baskets are found by a part of their code, whatever it holds', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewSupplierMaterilaList', { titleName: '已收筐' });
  const basket = phone.getByText('RQ00000000001');
  await expect.element(basket).toBeVisible();
  const search = phone.getByPlaceholder('请输入框编码查询已收货品');
  // The event has to bubble, as React listens at the root and not at the input.
  const submit = () =>
    search.element().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  // Lower case must find the code. '(' is not a valid regular expression, so it would throw if the
  // text were used as a pattern; it must simply find nothing.
  for (const [text, found] of [
    ['rq0', true],
    ['(', false],
  ] as const) {
    await search.fill(text);
    submit();
    await vi.waitFor(() => expect(basket.query() !== null).toBe(found));
  }
  await search.fill('');
  await expect.element(basket).toBeVisible();
  // Still one load: searching and clearing worked on the answer already there.
  expect(sent('getMaterialList')).toHaveLength(1);
  // The counts are still those of the service.
  await hostSimulator.background(0);
  // Leaving the app and coming back loads the list a second time.
  await vi.waitFor(() => expect(sent('getMaterialList')).toHaveLength(2));
});

test('a shortage in a basket is reported once, and withdrawn without a question', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewSupplierGoodsByBasket', { basketCode: 'RQ00000000001' });
  await phone.getByText('报缺').first().click();
  await phone.getByRole('textbox').fill('2');
  // The report is held for 200 ms, so the second press comes while it is under way.
  gateway.next({ path: 'reportGoodsLack', delay: 200 });
  // The element is taken beforehand, since the locator may find nothing once the dialog closes.
  const yes = phone.getByText('确定').element() as HTMLElement;
  await phone.getByText('确定').click();
  yes.click();
  await phone.getByText('取消报缺').click();
  await expect.element(phone.getByText('取消报缺')).not.toBeInTheDocument();
  // Two presses gave one report of 2. The 0 is the withdrawal, which is seen under the same path.
  expect(sent('reportGoodsLack').map(({ checkNum }) => checkNum)).toEqual([2, 0]);
});

test('a shortage whose answer got lost can be withdrawn, and then reported anew, without a question', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewSupplierGoodsByBasket', { basketCode: 'RQ00000000001' });
  const report = async () => {
    await phone.getByText('报缺', { exact: true }).first().click();
    await phone.getByRole('textbox').fill('2');
    await phone.getByText('确定').click();
  };
  // The request goes out but its answer never arrives, so the page can't know whether the report
  // was taken.
  gateway.next({ path: 'reportGoodsLack', lost: true });
  await report();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await phone.getByText('取消报缺').click();
  await expect.element(phone.getByText('取消报缺')).not.toBeInTheDocument();
  await report();
  await expect.element(phone.getByText('取消报缺')).toBeVisible();
  // The last report equals the first, and must be sent all the same because a withdrawal lies
  // between them.
  expect(sent('reportGoodsLack').map(({ checkNum }) => checkNum)).toEqual([2, 0, 2]);
});

// Type 1 shows ssuName and adds the weight to the count, 10条 with 12斤. Type 2, with weight and
// count both 10, shows the count alone. Type 3 takes skuName and leaves out the weight although it
// differs from the count.
test.each([
  [{ goodsType: 1, ssuName: '鱼', skuName: '鲈鱼', expectNum: 10, expectWeight: 12 }, '鱼', '共10条(12斤)'],
  [{ goodsType: 2, ssuName: '鱼', skuName: '鲈鱼', expectNum: 10, expectWeight: 10 }, '鱼', '共10条'],
  [{ goodsType: 3, ssuName: '鱼', skuName: '鲈鱼', expectNum: 10, expectWeight: 12 }, '鲈鱼', '共10条'],
])('waybill goods %o', (goods, name, countText) => {
  const card = waybillCard({
    ...goods,
    physicalUnit: '条',
    priceUnit: '斤',
    buttonData: { data: [{ name: '收货', buttonType: 'primary' }] },
  });
  // The button goes in as 'primary' and must come out as 'disabled' in all three cases.
  expect(card).toMatchObject({ header: { name, countText }, buttons: [{ buttonType: 'disabled' }] });
});
