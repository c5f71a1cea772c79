import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { pressBack } from '#dev/testing';
import { figuresOf } from './achievementList';

const managerPhone = () => salesPhone({ person: salespeople[1] });
const zhao = { saleId: 60101, saleName: '赵敏', positionId: 7101 };
const wang = { saleId: 60107, saleName: '王芳', positionId: 7109 };

test('a manager sees the figures and merchants of each salesperson, however late those of another one come', async () => {
  const { phone, gateway, sent, open } = await managerPhone();
  gateway.next({ path: 'getNewBdPerformance', delay: 1500 });
  open('SaleDetail', zhao);
  await vi.waitFor(() => expect(sent('getNewBdPerformance')).toHaveLength(1));
  open('SaleDetail', wang);
  await expect.element(phone.getByText(/^私海数:[34]\/筛选结果:[34]$/)).toBeVisible();
  expect(sent('getCompanyListNew').at(-1)).toMatchObject({
    sales_id: 60107,
    mock_bd_id: 60107,
    mock_position_id: 7109,
    tpl_type: 'K',
  });
  await phone.getByText('今日', { exact: true }).last().click();
  await phone.getByText('本月').click();
  await vi.waitFor(() =>
    expect(sent('getNewBdPerformance').at(-1)).toMatchObject({
      bd_id: 60107,
      mock_position_id: 7109,
      date_type: 3,
      pool_type: 0,
    }),
  );
  // Of his merchants, so many have told what they need.
  const share = phone.getByText(/^\d+\/\d+$/);
  const ofMerchants = () => share.elements().map(({ textContent }) => textContent?.split('/')[1]);
  await expect.poll(ofMerchants).toEqual(['40', '4']);
  await expect.element(share.last()).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText(/^\d+\/40$/)).toBeVisible();
});

test('a period whose figures cannot be loaded is not shown as chosen', async () => {
  const { phone, gateway, open } = await managerPhone();
  open('SaleDetail', zhao);
  await phone.getByText('今日', { exact: true }).click();
  gateway.next({ path: 'getNewBdPerformance', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  await phone.getByText('上月').click();
  await expect.element(phone.getByText('服务繁忙')).toBeVisible();
  await expect.element(phone.getByText('今日', { exact: true })).toBeVisible();
});

test('an enterprise of the salesperson shows its shops', async () => {
  const { phone, sent, open } = await managerPhone();
  open('SaleDetail', zhao);
  await phone.getByRole('tab', { name: '企业' }).click();
  await phone.getByText(/连锁/).nth(1).click();
  await expect.element(phone.getByText(/^门店数:[1-9]/)).toBeVisible();
  expect(sent('getCompanyList').at(-1)).toMatchObject({
    filter: { corp_id: expect.any(Number) },
    comp_type: 1,
    mock_bd_id: 60101,
  });
});

test('only figures that the service sent are shown, each in its own way', () => {
  const sent = { all_money: 1234, day_live: 1234.5, visit_sum: 123456, collect_company_formula: '3/100000' };
  expect(figuresOf(sent).map(({ title, value }) => [title, value])).toEqual([
    ['日活', '1234.5'],
    ['订单总额', '1234.00'],
    ['拜访', '12.35w'],
    ['Brannock收集情况（b端）', '3/100000'],
  ]);
});
