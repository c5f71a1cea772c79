import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';
import { NewClueForm } from './newClue/NewClueForm';
import { loadClueOptions } from './shared/clue';

const poi_id = 800185;

test('a place shows whom it belongs to, also once somebody has changed that', async () => {
  const { phone, open, sent } = await salesPhone();
  open('OpenStore', { poi_id });
  await phone.getByText('编辑', { exact: true }).click();
  await phone.getByPlaceholder('请输入').first().fill('王新');
  const number = phone.getByPlaceholder('请输入').last();
  await number.fill('1381234567');
  await phone.getByText('保存').click();
  await expect.element(phone.getByText('手机号格式错误')).toBeVisible();
  await number.fill('13812345678');
  await phone.getByText('保存').click();
  await expect.element(phone.getByText('王新')).toBeVisible();
  await phone.getByText('编辑', { exact: true }).click();
  await phone.getByPlaceholder('请输入').first().fill('王新民');
  await phone.getByText('保存').click();
  await expect.element(phone.getByText('王新民')).toBeVisible();
  await expect.element(phone.getByText('编辑店主信息')).not.toBeInTheDocument();
  expect(sent('addContact')).toMatchObject([{ name: '王新', phone: '138 1234 5678', is_master: 1 }, {}]);
});

test('a new place is complete and right before it is sent, and known ones are told', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewAddClues');
  await expect.element(phone.getByText('商户名称')).toBeVisible();
  const form = new NewClueForm();
  await form.load();
  form.change({ name: '阿婆面馆', company_mainType: [{ label: '烧烤', value: 10801 }], main_dish: '水煮鱼' });
  expect(await form.findDouble()).toBeUndefined();
  expect(sent('checkPoiSim')).toEqual([]);
  form.change({ address: '望京', poi_latitude: 39.9, poi_longitude: 116.4, address_detail: '2层' });
  expect(await form.findDouble()).toBe('附近已有同名商户');
  form.change({ place: 1, facade_pic: 'door', seat_num: '00' });
  expect(form.isComplete).toBe(false);
  form.change({ seat_num: '600' });
  expect([form.isComplete, form.fault]).toEqual([true, '容客量不能大于500']);
  form.change({ seat_num: '60', phone: '1381234567' });
  expect(form.fault).toBe('手机号格式不正确');
  form.change({ phone: '' });
  expect(form.fault).toBeUndefined();
  expect(await form.submit({ lat: 39.9, lon: 116.4 })).toEqual({ poi_id: expect.any(Number) });
  expect(sent('addPoi')).toMatchObject([
    {
      company_mainType: [10801],
      location_latitude: 39.9,
      latitude: 39.9,
      longitude: 116.4,
      poi_latitude: 39.9,
    },
  ]);
});

test('what was put down of a new place is lost only if the salesperson says so', async () => {
  const { phone, open } = await salesPhone();
  open('ViewAddClues');
  const seats = phone.getByPlaceholder('未输入').first();
  await seats.fill('60');
  await pressBack();
  await phone.getByText('取消').click();
  await expect.element(phone.getByText('确定要离开？')).not.toBeInTheDocument();
  await phone.getByLabelText('返回').click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('增加线索')).not.toBeInTheDocument();
});

test('the days on which a place can be open stand in the order of their codes', async () => {
  const { phone, open } = await salesPhone();
  open('OpenStore', { poi_id });
  await expect.element(phone.getByText('店主信息')).toBeVisible();
  const { days, hours, scales } = await loadClueOptions();
  expect(days.map(({ name }) => name)).toEqual(['每天', '工作日', '周末']);
  expect([hours, scales].map(list => list.length)).toEqual([4, 3]);
});
