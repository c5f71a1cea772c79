import { expect, onTestFinished, test, vi } from 'vitest';
import { isLogin } from '#/shell/sales/session';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';
import { noAddressChange } from '../../fieldWork/visits/shared/VisitForm';
import { merchantVisits } from '../../fieldWork/visits/shared/VisitStore';
import { certificationHistory, uncertifiedMerchants } from './certifications';

const companyId = 800100;
const dialog = () => vi.waitFor(() => expect(hostSimulator.state().dialogs).toHaveLength(1));

test('a salesperson completes what is known of a store, submits it and sees it', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewNewStoreInfo', { companyId });
  await phone.getByText('编辑门店信息').click();
  await dialog();
  hostSimulator.answerDialog('confirm');

  const submit = phone.getByRole('button', { name: '提交' }).last();
  // The page below names the same things.
  await expect.element(phone.getByText('日均营业额')).toBeVisible();
  await phone.getByText('主营菜品').last().click();
  await phone.getByPlaceholder('请输入主营菜品。如“油泼面、麻辣香锅”等”').fill('水煮鱼');
  await phone.getByText('完成').click();
  await phone.getByText('经营场景').click();
  await phone.getByText('其他', { exact: true }).click();
  await expect.element(submit).toBeDisabled();
  await phone.getByPlaceholder('请输入不超过30字内容').fill('加油站');
  await submit.click();
  await expect.element(phone.getByText('加油站')).toBeVisible();
  await expect.element(submit).toBeDisabled();

  const [seats, , , turnover] = await phone.getByRole('textbox').all().slice(1);
  await turnover.fill('1a2.b');
  await seats.fill('900');
  await expect.element(turnover).toHaveValue('12');
  await submit.click();
  await expect.element(phone.getByText('容客量不能大于500')).toBeVisible();
  await seats.fill('90');
  await submit.click();
  await phone.getByText('确认提交').click();
  await phone.getByText('完成').click();
  await expect.element(phone.getByText('水煮鱼')).toBeVisible();
  expect(sent('submitCompanyInfo')).toMatchObject([
    {
      comp_id: companyId,
      submit_id: companyId * 10,
      seat_num: '90',
      day_turnover: '12',
      place: 2,
      place_remark: '加油站',
      company_mainType: [10801],
      location_lat: expect.any(Number),
    },
  ]);
});

test('figures that were typed are there again after the phone has ended the app', async () => {
  const { phone, open } = await salesPhone();
  await isLogin();
  const spending = phone.getByPlaceholder('请输入').nth(-3);
  open('ManagementInfoEdit', { companyId });
  await spending.fill('4711');
  open('ManagementInfoEdit', { companyId });
  await expect.poll(() => phone.getByPlaceholder('请输入').all()).toHaveLength(6);
  await expect.element(spending).toHaveValue('4711');
});

test('photos of a menu that a link has asked for are stored with all that is known of the merchant', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewDropProtectClaim', { companyId: 800109 });
  await phone.getByText('去完成').first().click();
  const save = phone.getByRole('button', { name: '保存' });
  await expect.element(save).toBeDisabled();
  await phone.getByText('上传图片').click();
  hostSimulator.nextPhoto('菜单');
  await phone.getByText('从相册选择').click();
  await save.click();
  await phone.getByText('完成', { exact: true }).click();
  await expect.element(phone.getByText('当前1个待办需完成')).toBeVisible();
  expect(sent('submitCompanyInfo')).toMatchObject([
    { comp_id: '800109', submit_id: 8001090, seat_num: 40, menu_pics: [expect.any(String)] },
  ]);
});

test("only what was changed of a merchant's kinds is reported", async () => {
  const { phone, open, sent } = await salesPhone();
  const given = [
    { code: 1, name: '快餐', op_del: 0 },
    { code: 2, name: '素食' },
  ];
  open('SearchStoreType', { companyId, selectList: JSON.stringify(given) });
  await phone.getByText('中餐').click();
  await phone.getByText('面食').click();
  await phone.getByText('饺子').click();
  // The first one belongs to him for good.
  await phone.getByLabelText('删除').first().click();
  await phone.getByText('保存').click();
  await phone.getByText('确定', { exact: true }).click();
  await vi.waitFor(() =>
    expect(sent('reportCompanyMainType')).toMatchObject([
      {
        company_id: companyId,
        main_types: [
          { category_name: '饺子', status: 0 },
          { category_name: '素食', status: 1 },
        ],
      },
    ]),
  );
});

test('a visit gets an address only once it is confirmed, and loses it with the page that is left', async () => {
  const { phone, open } = await salesPhone();
  const { store, release } = merchantVisits.take(companyId);
  onTestFinished(release);
  open('ViewCTEditAddress', { companyId });
  await phone.getByPlaceholder('请输入详细地址').fill('2层');
  await expect.element(phone.getByRole('button', { name: '保存' })).toBeDisabled();
  await phone.getByText('商户地址', { exact: true }).click();
  await phone.getByText('望京', { exact: false }).last().click();
  await phone.getByText('保存').click();
  await dialog();
  expect(store.formData.store_change).toEqual(noAddressChange);
  hostSimulator.answerDialog('confirm');
  await vi.waitFor(() =>
    expect(store.formData.store_change).toMatchObject({ address_detail: '2层', lat: expect.any(Number) }),
  );
  open('ViewCTEditAddress', { companyId });
  await expect.element(phone.getByPlaceholder('请输入详细地址')).toHaveValue('2层');
  await pressBack();
  await phone.getByText('确定', { exact: true }).click();
  await vi.waitFor(() => expect(store.formData.store_change).toEqual(noAddressChange));
});

test('requests for a certificate are listed by the state of their review', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewStoreName');
  await expect.element(phone.getByText('商户名称')).toBeVisible();
  const history = certificationHistory();
  await history.show(-1);
  await history.show(0);
  expect(new Set(history.rows.map(({ verify_status }) => verify_status))).toEqual(new Set([0]));
  expect(sent('getCertifyHistory').map(({ verify_status }) => verify_status)).toEqual([undefined, 0]);
  const merchants = uncertifiedMerchants();
  await merchants.refresh();
  await merchants.more();
  expect(merchants.rows.length).toBeGreaterThan(10);
});
