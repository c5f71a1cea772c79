import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

test('a salesperson looks at the weeks of a target and exchanges value visits for valid ones', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewMyExamine');
  await phone.getByLabelText('查看全部基础拜访').first().click();
  // The latest week shows first.
  await expect.element(phone.getByLabelText('下一周期')).toBeDisabled();
  await phone.getByLabelText('上一周期').click();
  await expect.element(phone.getByLabelText('下一周期')).toBeEnabled();
  await phone.getByRole('tab', { name: '价值拜访' }).last().click();
  await vi.waitFor(() =>
    expect(sent('getBaseVisitDetail')).toMatchObject([{ action: 'base.valid' }, { action: 'base.value' }]),
  );

  const today = dayjs().format('YYYY-MM-DD');
  const exchangeOne = async () => {
    await phone.getByRole('button', { name: '兑换', exact: true }).last().click();
    await phone.getByLabelText(today).click();
    await phone.getByText('+', { exact: true }).click();
    await phone.getByRole('button', { name: '兑换', exact: true }).last().click();
    await phone.getByRole('button', { name: '确认兑换' }).click();
  };
  const surplus = phone.getByText(/^可用价值拜访数\s+\d+$/);
  await expect.element(surplus).toBeVisible();
  const gained = Number(surplus.element().textContent?.match(/\d+/));
  await exchangeOne();
  await expect.element(phone.getByText(`可用价值拜访数 ${gained - 1}`)).toBeVisible();
  await phone.getByText(`可用价值拜访数 ${gained - 1}`).click();
  await expect.element(phone.getByText(`获取 ${gained} 兑换 1`)).toBeVisible();
  await exchangeOne();
  await expect.element(phone.getByText(`获取 ${gained} 兑换 2`)).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText(`可用价值拜访数 ${gained - 2}`)).toBeVisible();
  const one = { exchange_date: today, exchange_num: 1 };
  expect(sent('setExchangeVisit')).toMatchObject([one, one]);
});

test('a deduction leads to the figures behind it, unless there are none', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  const missed = { tital: '有效拜访未达标', date: '2026-03-01', deduction_type: 1, quota_type: 'base.valid' };
  const reported = (...list: object[]) =>
    gateway.next({ path: 'getDeductionDetail', answer: { ret: 1, data: { total: list.length, list } } });
  reported(missed, { tital: '日报未提交', deduction_type: 0 });
  open('ViewCutPaymentList');
  await expect.element(phone.getByText('日报未提交')).toBeVisible();
  expect(phone.getByText('查看扣款明细').elements()).toHaveLength(1);
  reported(missed);
  await phone.getByRole('tab', { name: '新开复活' }).click();
  await expect.element(phone.getByText('日报未提交')).not.toBeInTheDocument();
  const date = dayjs().format('YYYY-MM');
  await vi.waitFor(() =>
    expect(sent('getDeductionDetail')).toMatchObject([
      { date, action: 'all' },
      { date, action: 'reborn' },
    ]),
  );
  await phone.getByText('查看扣款明细').click();
  await expect.element(phone.getByText(/^目标：5\s+实际达成：\d/)).toBeVisible();
});

test('people and teams take the place of figures where a manager comes along', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  const outer_list = [{ acc_type: 1, inner_list: [{ desc: '欧阳明月清', is_show: 1 }] }];
  gateway.next({ path: 'getAccDetail', answer: { ret: 1, data: { outer_list } } });
  open('ViewManageWardenDetail', { action: 'acc_cover.manager' });
  await expect.element(phone.getByText('欧阳明月', { exact: true })).toBeVisible();
  await vi.waitFor(() => expect(sent('getAccDetail')).toMatchObject([{ action: 'acc_cover.manager' }]));
  expect(sent('getExchangeCalender')).toEqual([]);
});

test('a target opens on its latest period, also when there is one more than the page remembers', async () => {
  const { phone, gateway, open } = await salesPhone();
  const weeks = ['第一周', '第二周', '第三周'].map(peroid_date => ({ peroid_date }));
  const show = async (count: number) => {
    const outer_list = weeks.slice(0, count);
    gateway.next({ path: 'getBaseVisitDetail', answer: { ret: 1, data: { outer_list } } });
    open('ViewBaseVisitAim');
    await expect.element(phone.getByText(weeks[count - 1].peroid_date)).toBeInTheDocument();
    await expect.element(phone.getByLabelText('下一周期').last()).toBeDisabled();
  };
  await show(2);
  await pressBack();
  await show(3);
});
