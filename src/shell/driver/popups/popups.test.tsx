import { beforeEach, expect, test, vi } from 'vitest';
import type { Locator } from 'vitest/browser';
import { driverOperations } from '#/apps/driver/features';
import { otherApps } from '#/platform/framework/linking';
import { shared } from '#/platform/shared';
import { Provider } from '#/ui/common/theme/Provider';
import { themes } from '#/ui/common/theme/sets';
import { mountGateway } from '#dev/gateway/testing';
import { drivers } from '#dev/samples/people';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { screen } from '#dev/testing';
import { jumpTo } from '../jumpTo';
import { installOperations } from '../request/apiClient';
import { loginInfo } from '../session';

const { path } = driverOperations.getSecretPhone;
// All of them: other files share the page, and with it this table.
installOperations(() => driverOperations);

let view: Locator;
beforeEach(async () => {
  await loginInfo();
  view = await screen(<Provider value={{ theme: themes.driver }} />);
});

const gone = (text: string) => expect.element(view.getByText(text)).not.toBeInTheDocument();

test("a masked call goes out from the driver's number, or from the one that he types", async () => {
  const dial = vi.spyOn(otherApps, 'open').mockImplementation(() => {});
  const gateway = mountGateway();
  gateway.next({ path, answer: { ret: 0, message: '请稍后再试' } });
  gateway.next({ path, answer: { ret: 1, data: null } });
  gateway.next({ path, answer: { ret: 1, data: { xPhone: '17000000001' } }, times: 2, delay: 100 });
  const action = { action_type: 'CALL', action_content: { phone: '13900000000' } };
  const sent = () => gateway.log.map(({ plain }) => plain);

  jumpTo(action);
  await expect.element(view.getByText(drivers[0].phone)).toBeVisible();
  await view.getByText('立即呼叫(加密)').click();
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('请稍后再试'));
  shared.showToast = false;
  await view.getByText('立即呼叫(加密)').click();
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('电话号为空'));
  expect(dial).not.toHaveBeenCalled();
  await view.getByText('立即呼叫(加密)').dblClick();
  await gone('立即呼叫(加密)');
  expect(sent()[2]).toMatchObject({ APhone: drivers[0].phone, BPhone: '13900000000' });
  expect(sent()[2]).not.toHaveProperty('requestId');
  expect(dial.mock.calls).toEqual([['tel:17000000001']]);

  jumpTo(action);
  await view.getByText('这不是本机号码？请修改 >').click();
  await view.getByPlaceholder('请输入本机号码').fill('138');
  await view.getByText('立即呼叫(加密)').click();
  await gone('立即呼叫(加密)');
  expect(sent()[3]).toMatchObject({ APhone: '138', BPhone: '13900000000' });
});

test('a code shows with its title, and both ways to close it work', async () => {
  jumpTo({ action_type: 'qrcode', action_content: { qrCodeString: 'T1', qrCodeTitle: '取货码' } });
  await expect.element(view.getByText('取货码')).toBeVisible();
  await view.getByText('关闭').click();
  await gone('取货码');
  jumpTo({ actionType: 'qrcode', actionContent: 'T1' });
  await view.getByRole('button', { name: '关闭' }).last().click();
  await gone('关闭');
});

test('a link opens once, also while a slow phone has yet to show its page; another link opens at once', () => {
  vi.useFakeTimers();
  const links = ['https://site.com/a', 'https://site.com/a', 'https://site.com/b'];
  const before = hostSimulator.calls('openPageWithUrl').length;
  for (const actionContent of links) {
    jumpTo({ actionType: 'page', actionContent });
    vi.advanceTimersByTime(1000);
  }
  const opened = hostSimulator.calls('openPageWithUrl').slice(before);
  expect(opened.map(({ args }) => args[0])).toEqual(links.slice(1));
});
