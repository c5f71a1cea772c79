/*
 * Runs the driver app inside a simulated phone and checks how its pages, its back key and the
 * host's containers work together. Tests open a module through the host simulator, act on it by
 * touch, the back key or the navigator registry, and then read the visible route, the screen or
 * the simulator's record of log calls. Containers and the route table are shared between tests, so
 * containers are closed after each test and replaced routes are put back.
 */
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { host } from '#/platform/host';
import type { PageProps } from '#/platform/navigation';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { navigatorRegistry } from '#/shell/driver/navigatorRegistry';
import { PageBase } from '#/shell/driver/PageBase';
import { mountGateway } from '#dev/gateway/testing';
import { drivers } from '#dev/samples/people';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { ModuleView } from '#dev/simulator/screen/ModuleView';
import { Phone } from '#dev/simulator/screen/Phone';
import { signIn } from '#dev/simulator/services/storage';
import { pressBack, screen } from '#dev/testing';
import { driverRoutes } from './features';
import './start';

const visible = () => navigatorRegistry.visibleRoute()?.routeName;
/**
 * Modules can lie on top of each other, so this closes containers until the simulator lists none.
 */
const closeAll = () => {
  while (hostSimulator.state().containers.length > 0) host.closeContainer();
};
/**
 * Starts from an empty host and waits for the route to become visible, so that what a test does
 * next does not race with the opening.
 */
const open = async (page: string) => {
  closeAll();
  hostSimulator.start('DRIVER', { page });
  await vi.waitFor(() => expect(visible()).toBe(page));
};

afterEach(closeAll);

/** Shows another page under a route's name until the test ends. */
function replacePage(Page: ComponentType<PageProps>, route = 'ViewSpeak') {
  // driverRoutes is the table that the app itself reads, so the change reaches the running
  // navigator. onTestFinished puts the old page back even when the test fails, and works only
  // while a test is running.
  const own = driverRoutes[route];
  driverRoutes[route] = Page;
  onTestFinished(() => {
    driverRoutes[route] = own;
  });
}

// Covers both ways to name no valid page: a route that does not exist, and no page at all.
test.each([{ page: 'ViewNowhere' }, {}])(
  'the fallback page stands in where the host names %o',
  async params => {
    const phone = await screen(<ModuleView module="DRIVER" params={params} />);
    await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  },
);

test('the back key pops pages, then returns to the host; each page switch is logged once', async () => {
  mountGateway();
  const phone = await screen(<Phone />);
  await open('ViewSpeak');
  const lines = () => hostSimulator.calls('log').map(({ args }) => String(args[0]));
  // Opening the first page has logged lines already; only those after this point are compared.
  const before = lines().length;

  navigatorRegistry.goPage('ViewOperateSiteData');
  await vi.waitFor(() => expect(visible()).toBe('ViewOperateSiteData'));
  await pressBack();
  await vi.waitFor(() => expect(visible()).toBe('ViewSpeak'));
  const views = lines()
    .slice(before)
    .filter(line => line.startsWith('PageView'));
  // The exact list shows that one step forward and one back log one line each, without duplicates.
  expect(views).toEqual([
    'PageView…pageEnter:ViewOperateSiteData…enter',
    'PageView…pageEnter:ViewSpeak…enter',
  ]);

  // ViewSpeak is now the only page, so this press closes the module and the host's own screen
  // appears.
  await pressBack();
  await expect.element(phone.getByText('打开应用')).toBeVisible();
});

test('a module above another one reports its first page, and the back key closes it alone', async () => {
  mountGateway();
  await screen(<Phone />);
  await open('ViewSpeak');
  navigatorRegistry.goPage('ViewOperateSiteData');
  await vi.waitFor(() => expect(visible()).toBe('ViewOperateSiteData'));
  const entered = () =>
    hostSimulator.calls('log').filter(({ args }) => args[0] === 'PageView…pageEnter:ViewSpeak…enter').length;
  // ViewSpeak was logged when the lower module opened, so the test waits for one more entry
  // instead of a first one.
  const before = entered();
  nativeBridge.jumpToModule('DRIVER', 'ViewSpeak');
  await vi.waitFor(() => expect(entered()).toBe(before + 1));
  await pressBack();
  // The lower module still stands on its second page: the press closed the upper container and
  // popped nothing below it.
  await vi.waitFor(() => expect(visible()).toBe('ViewOperateSiteData'));
});

/**
 * Draws normally at first. A touch opens the same route with broken set, and that second copy
 * throws while drawing.
 */
class FailingPage extends PageBase<{ broken?: number }> {
  override render() {
    if (this.getParam('broken')) throw new Error('drawing failed');
    return <Text onPress={() => this.goPage('ViewWorkContent', { broken: 1 })}>开门</Text>;
  }
}

test('a page that fails while drawing is reported and leaves the pages below usable', async () => {
  // React reports errors thrown while drawing on console.error, which would clutter the output of
  // a test that expects one.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  replacePage(FailingPage, 'ViewWorkContent');
  const phone = await screen(<Phone />);
  await open('ViewWorkContent');

  await phone.getByText('开门').click();
  await expect.element(phone.getByText('页面发生了错误，点击返回')).toBeVisible();
  const crashes = () =>
    hostSimulator
      .calls('log')
      .filter(({ args }) => String(args[0]).includes('"fatal"'))
      .map(({ args }) => JSON.parse(String(args[0])));
  // The list must hold exactly one crash. routeIndex counts from 0, so 1 is the second page of the
  // stack, the one that failed.
  await expect.poll(crashes).toMatchObject([{ message: 'drawing failed', tags: { routeIndex: 1 } }]);

  // The message itself is the way back; the first copy below it must still be drawn.
  await phone.getByText('页面发生了错误，点击返回').click();
  await expect.element(phone.getByText('开门')).toBeVisible();
});

/**
 * Checks its parameters in the constructor, so a missing taskbillNo is noticed before the first
 * drawing.
 */
class DemandingPage extends PageBase<{ taskbillNo: string }> {
  constructor(props: PageProps) {
    super(props);
    this.checkParams(['taskbillNo'], () => {});
  }
  override render() {
    return <Text>任务</Text>;
  }
}

test('a page without its parameters closes, whether another page or the host has opened it', async () => {
  replacePage(DemandingPage, 'AttendanceCalendarPage');
  const phone = await screen(<Phone />);
  await open('TestRoute');
  await phone.getByText('司机考勤').click();
  // It may close before anybody sees it.
  const opened = () => hostSimulator.calls('log').map(({ args }) => String(args[0]));
  // The log proves that the page was entered. Without this, the next check could pass on TestRoute
  // before anything had opened.
  await vi.waitFor(() => expect(opened()).toContain('PageView…pageEnter:AttendanceCalendarPage…enter'));
  await vi.waitFor(() => expect(visible()).toBe('TestRoute'));

  closeAll();
  // Here the page is the only one in its module, so closing it must close the container too.
  hostSimulator.start('DRIVER', { page: 'AttendanceCalendarPage' });
  await vi.waitFor(() => expect(hostSimulator.state().containers).toHaveLength(0));
});

/**
 * Lies outside the class because both copies of the page, in one module or in two, write to the
 * same list.
 */
let heard: string[];
class ListeningPage extends PageBase<{ name?: string }> {
  override componentDidMount() {
    const name = this.getParam('name');
    this.whenShown(() => heard.push(`${name} shown`));
    this.whenCovered(() => heard.push(`${name} covered`));
  }
  override render() {
    return <Text>{this.getParam('name')}</Text>;
  }
}

// Each case opens a second ViewSpeak over the first, once from the host and once through the app's
// bridge. Only the name parameter tells the two copies apart.
test.each([
  ['the host', (name: string) => hostSimulator.start('DRIVER', { page: 'ViewSpeak', name })],
  ['the app', (name: string) => nativeBridge.jumpToModule('DRIVER', 'ViewSpeak', { name })],
])(
  'a page hears once each time it is shown or covered, also by the same page that %s opens above it',
  async (_, cover) => {
    heard = [];
    replacePage(ListeningPage);
    const phone = await screen(<Phone />);
    hostSimulator.start('DRIVER', { page: 'ViewSpeak', name: 'lower' });
    await expect.element(phone.getByText('lower')).toBeVisible();
    cover('upper');
    await expect.element(phone.getByText('upper')).toBeVisible();
    // Gives a repeated or late call time to arrive, so that the exact comparison below would catch
    // it.
    await new Promise(resolve => setTimeout(resolve, 100));
    // Sorted, because the test does not fix whether the lower page hears of being covered before
    // the upper one hears of being shown.
    expect(heard.toSorted()).toEqual(['lower covered', 'lower shown', 'upper shown']);
    heard = [];
    await pressBack();
    // Cleared before the press, the list holds only what closing brings: the lower page is shown
    // again, and the closed one reports nothing.
    await vi.waitFor(() => expect(heard).toEqual(['lower shown']));
  },
);

// Opens both tabs, ending on the second, then changes the driver. The first tab must still draw
// its content, although it was not the one in front at the change.
test("the host's tabs show for the next driver, whichever was opened last", async () => {
  mountGateway();
  const phone = await screen(<Phone />);
  hostSimulator.showTab('功能');
  await expect.element(phone.getByText('今日任务')).toBeVisible();
  hostSimulator.showTab('我的');
  await expect.element(phone.getByText('常用功能')).toBeVisible();
  // Signing in changes only the stored user; the event that follows tells the running app to read
  // the user's data again.
  signIn(drivers[1]);
  hostSimulator.emit('CRM_BIRDGE_EVENT', { name: 'RN_RELOAD_INFO' });
  hostSimulator.showTab('功能');
  await expect.element(phone.getByText('今日任务')).toBeVisible();
});
