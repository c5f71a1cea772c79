import { expect, test, vi } from 'vitest';
import { router } from '#/platform/router';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { logout, sessionInfo } from '#/shell/sales/session';
import { syncConfig } from '#/shell/sales/userConfig';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { store } from '#dev/simulator/services/storage';
import { pressBack } from '#dev/testing';

const [salesperson, teamManager, districtManager] = salespeople;
const modules = () => router.entries.map(({ module }) => module);

test('settings that fail at the start come later, and serve the next start without the network', async () => {
  const { phone, gateway } = await salesPhone({ person: districtManager });
  gateway.next({ path: 'getUserConfig', status: 502, times: 2 });
  hostSimulator.start('DISTRICT');
  await expect.element(phone.getByLabelText('工具')).toBeVisible();
  expect(modules()).toEqual(['V-IRE']);
  hostSimulator.set('network', 'none');
  await Promise.resolve();
  hostSimulator.set('network', '4g');
  await expect.element(phone.getByLabelText('工作台')).toBeVisible();
  expect(modules()).toEqual(['DISTRICT']);

  sessionInfo.app.manageModel = {};
  gateway.next({ path: 'getUserConfig', status: 502 });
  hostSimulator.start('DISTRICT');
  await expect.element(phone.getByLabelText('工作台').last()).toBeVisible();
  expect(modules()).toEqual(['DISTRICT', 'DISTRICT']);
});

test('tabs that the service lays out anew show at once', async () => {
  const { phone, gateway } = await salesPhone();
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByLabelText('商户')).toBeVisible();
  // The day's advertisement comes up over the tabs.
  await phone.getByLabelText('关闭').click();
  await phone.getByLabelText('工具').click();
  const icon = { selected_x2: '', selected_x3: '', default_x2: '', default_x3: '' };
  const icons = ['Mine', 'Tools'].map(front => ({ front, icon }));
  gateway.next({ path: 'getUserConfig', answer: { ret: 1, data: { manage_model: { icons } } } });
  await syncConfig();
  await expect.element(phone.getByLabelText('商户')).not.toBeInTheDocument();
  await expect.element(phone.getByRole('tab', { selected: true })).toHaveAccessibleName('工具');
  expect(phone.getByRole('tab').elements()).toHaveLength(2);
});

test('whom the host signs in gets his own pages below, and nobody works on in the position of another', async () => {
  const { phone } = await salesPhone({ person: teamManager });
  const openFor = ({ sales_id }: typeof salesperson) =>
    hostSimulator.start('V-IRE', { page: 'ViewPage404', autoAuth: { clientId: `ticket-${sales_id}` } });
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByLabelText('团队')).toBeVisible();
  openFor(salesperson);
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByLabelText('商户')).toBeVisible();

  openFor(teamManager);
  await expect.element(phone.getByText('选择岗位')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByPlaceholder('请输入密码')).toBeVisible();
  expect(hostSimulator.state().storage).toMatchObject({ user: '', roleInfo: '' });
});

test('a ticket that is refused closes only what it was to open', async () => {
  const { phone, gateway } = await salesPhone();
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByLabelText('商户')).toBeVisible();
  gateway.next({ path: 'GetUserInfoByPassportTicket', answer: { ret: 0, error: { msg: '票据无效' } } });
  hostSimulator.start('V-IRE', { page: 'ViewPage404', autoAuth: { clientId: 'old' } });
  await expect.element(phone.getByText('票据无效')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await new Promise(resolve => setTimeout(resolve));
  expect(hostSimulator.state().containers).toHaveLength(1);
});

test('pages come back up to the first one that another waits for, with the tab that was chosen', async () => {
  const { phone, answered } = await salesPhone({ person: salespeople[3] });
  hostSimulator.start('C-CRM-SALER');
  await expect.element(phone.getByRole('tab').first()).toBeVisible();
  // The tabs are drawn anew once the settings are here.
  await answered('getUserConfig');
  await phone.getByRole('tab').last().click();
  const [home] = navigatorRegistry.navigatorStacks();
  home.push('ViewCTAddAndedit');
  await phone.getByText('公司地址').click();
  const open = () => home.state?.routes.map(({ key }) => key) ?? [];
  await vi.waitFor(() => expect(open()).toHaveLength(3));
  const before = open();

  hostSimulator.start('C-CRM-SALER', { isRecovery: true });
  await vi.waitFor(() => expect(navigatorRegistry.navigatorStacks()).toHaveLength(2));
  const restored = navigatorRegistry.navigatorStacks()[1].state?.routes ?? [];
  expect(restored.map(({ key }) => key)).toEqual(before.slice(0, 2));
  const [{ routes = [], index = 0 }] = restored;
  expect(routes[index].routeName).toBe(home.state?.routes[0].routes?.[index].routeName);
  expect(index).toBeGreaterThan(0);
});

test('Android brings back the pages of whoever is signed in, not those of another user', async () => {
  const { phone } = await salesPhone();
  const remember = (user: string) =>
    store('persistenceKey', JSON.stringify({ user, routes: [{ routeName: 'ViewPage404' }] }));
  remember('60101/7101');
  hostSimulator.start('V-IRE', { isRecovery: true });
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  remember('60102/7102');
  hostSimulator.start('V-IRE', { isRecovery: true });
  await expect.element(phone.getByLabelText('商户')).toBeVisible();
  await logout();
  expect(hostSimulator.state().storage.persistenceKey).toBe('');
});
