/*
 * Drives the team page, the page of an organisation and the pledge on a simulated phone, and
 * checks both what shows and what is sent. Each test gets a phone of its own from `salesPhone`.
 * Answers given to `gateway.next` have to be set before the page that asks for them opens.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { setText } from '#/platform/storage';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { store } from '#dev/simulator/services/storage';
import { pressBack } from '#dev/testing';

/**
 * The manager all the tests run as. His list starts at organisation 310.
 */
const person = salespeople[1];

// Nine requests belong to nine steps: the opening, two tabs, one sorting, two changes to
// organisations and three moves between organisations.
test('a manager looks at his people and at the organisations below his', async () => {
  // `GuideMask` gets this key on the team page. Stored beforehand, it keeps the guide from lying
  // over what the test taps.
  await setText('teamMaskKey', 'true');
  const { phone, sent, open } = await salesPhone({ person });
  open('Team');
  await expect.element(phone.getByText('孙鹏', { exact: true })).toBeVisible();
  await phone.getByRole('tab', { name: '拜访' }).click();
  await phone.getByText('按订单额从高到低').click();
  await phone.getByText('从低到高', { exact: true }).click();
  await expect.element(phone.getByText('按订单额从低到高')).toBeVisible();
  await phone.getByText('按销售', { exact: true }).click();
  await phone.getByText('按组织', { exact: true }).click();
  // A group has nothing but salespeople below it.
  await phone.getByText('望京组', { exact: true }).click();
  await expect.element(phone.getByText('赵敏', { exact: true })).toBeVisible();
  await expect.element(phone.getByText('按销售', { exact: true })).toBeVisible();
  await phone.getByRole('button', { name: '北京' }).click();
  await expect.element(phone.getByText('中关村组', { exact: true }).first()).toBeVisible();
  await phone.getByText('按销售', { exact: true }).click();
  await phone.getByText('按组织', { exact: true }).click();
  // Needed a second time, because the change to organisations brought the first tab back: the
  // request before has type 10, this one 19.
  await phone.getByRole('tab', { name: '拜访' }).click();
  // This organisation has others below it, so kind of rows and tab both stay, unlike with the
  // group above, which fell back to salespeople.
  await phone.getByText('海淀区', { exact: true }).click();
  await expect.element(phone.getByText('中关村组', { exact: true })).toBeVisible();
  // `toMatchObject` wants an array of the same length, so one request too many fails as well.
  // Fields that are left out here are not compared.
  expect(sent('getTeamList')).toMatchObject([
    {
      org_id: 310,
      org_user: 1,
      tab_menu_type: 10,
      filter: { key: 'amount', value: 2 },
      date_type: 1,
      page: 1,
    },
    { org_id: 310, org_user: 1, tab_menu_type: 19, filter: { value: 2 } },
    { org_id: 310, org_user: 1, tab_menu_type: 19, filter: { value: 1 } },
    { org_id: 310, org_user: 2, tab_menu_type: 10, filter: { value: 2 } },
    { org_id: 311, org_user: 1, tab_menu_type: 10 },
    { org_id: 300, org_user: 1, tab_menu_type: 10 },
    { org_id: 300, org_user: 2, tab_menu_type: 10 },
    { org_id: 300, org_user: 2, tab_menu_type: 19 },
    { org_id: 320, org_user: 2, tab_menu_type: 19 },
  ]);
});

test('the rows belong to the period that is chosen for the team', async () => {
  await setText('teamMaskKey', 'true');
  const { phone, sent, open } = await salesPhone({ person });
  open('Team');
  await expect.element(phone.getByText('孙鹏', { exact: true })).toBeVisible();
  // A single day shows as one date and a month as a range from its first day. The patterns hold on
  // whatever day the test runs.
  await phone.getByText(/^\d{4}-\d\d-\d\d$/).click();
  await phone.getByRole('tab', { name: '月', exact: true }).click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText(/^\d{4}\.\d\d\.01-/)).toBeVisible();
  const today = dayjs().format('YYYYMMDD');
  // Later pages of the same list are no new choice, so only first pages count.
  const asked = () => sent('getTeamList').filter(({ page }) => page === 1);
  await expect.poll(asked).toHaveLength(2);
  // The month also ends today, so only `date_type` tells the two requests apart.
  expect(asked()).toMatchObject([
    { date: today, date_type: 1 },
    { date: today, date_type: 3 },
  ]);

  // The calendar has to open on the month again, which `choosePeriod` passes as `dataType`.
  await phone.getByText(/^\d{4}\.\d\d\.01-/).click();
  await expect
    .element(phone.getByRole('tab', { name: '月', exact: true }))
    .toHaveAttribute('aria-selected', 'true');
});

test('rules of an organisation that are not set are left out', async () => {
  const { phone, gateway, open } = await salesPhone({ person });
  // A count of 0 is treated like a missing one: its line must not show either.
  const data = { org_path_name: '北京/朝阳区', drop_rule: '30天掉落', private_sea_count: 0 };
  gateway.next({ path: '/app/getOrgDetail', answer: { ret: 1, data } });
  open('OrgDetail');
  await phone.getByText(/详细规则/).click();
  await expect.element(phone.getByText('知道了')).toBeVisible();
  expect(phone.getByText(/库容|业务线|组织类型/).elements()).toHaveLength(0);
});

test('a pledge that is due never covers a page that the phone has brought back, and comes after it', async () => {
  await setText('teamMaskKey', 'true');
  const { phone, gateway, answered } = await salesPhone({ person });
  const data = { id: 31, is_read: 0, clause_title: '承诺' };
  // The check is repeated when the team page comes back into sight, so one answer would not do.
  gateway.next({ path: 'getClauseInfo', times: 3, answer: { ret: 1, data } });
  // The second route lies on top, so the team page is there but has no focus.
  const routes = [{ routeName: 'Team' }, { routeName: 'ViewPage404' }];
  store('persistenceKey', JSON.stringify({ user: '60102/7102', routes }));
  hostSimulator.start('V-IRE', { isRecovery: true });
  // Before this answer, the absence of the pledge would prove nothing.
  await answered('getClauseInfo');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  expect(phone.getByText('诚信承诺书').query()).toBeNull();
  // Going back gives the team page its focus. As the first check left its flag unset, the pledge
  // is now offered.
  await pressBack();
  await expect.element(phone.getByText('诚信承诺书')).toBeVisible();
});
