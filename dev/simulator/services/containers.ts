import { emit } from '#/platform/events';
import { setAppState } from '#/platform/framework/appState';
import { pressBack, unhandledBack } from '#/platform/framework/backHandler';
import { parseAppLink } from '#/platform/links';
import type { PageParams } from '#/platform/navigation';
import { system } from '../phone';
import { type Container, type ContainerContent, newId, phoneState } from '../phoneState';

function open(content: ContainerContent) {
  phoneState.update({ containers: [...phoneState.get().containers, { ...content, id: newId() }] });
}

/** What the host begins a module with where nobody names a page. The sales apps choose by their user. */
const firstPages: Record<string, string> = { DRIVER: 'ViewMainFunction' };

/** Opens an entry module of the app over what shows. */
export const start = (module: string, params: PageParams = {}) =>
  open({ kind: 'module', module, params: { ...params, page: params.page || firstPages[module] } });

/** The driver's home: the host keeps each of these pages in a container of its own. */
const homeTabs = [
  { tab: '功能', page: 'ViewMainFunction', name: 'main' },
  { tab: '班长管理', page: 'ViewLeaderManager', name: 'manager' },
  { tab: '我的', page: 'ViewMainMine' },
] as const;

/** Opens the driver's home with one of its tabs, or shows that tab again. */
export function showTab(tab: (typeof homeTabs)[number]['tab']) {
  const { containers } = phoneState.get();
  const open = containers.find(container => container.tab === tab);
  const { page, ...event } = homeTabs.find(one => one.tab === tab) ?? homeTabs[0];
  const shown: Container = open ?? { kind: 'module', module: 'DRIVER', params: { page }, id: newId(), tab };
  phoneState.update({ containers: [...containers.filter(container => container !== open), shown] });
  if ('name' in event) emit('HOME_TAB_EVENT', { name: event.name });
}

export const tabs = homeTabs.map(({ tab }) => tab);

/** Tells the app that the container on top shows again. */
export function tellAppear() {
  const rootTag = phoneState.get().containers.at(-1)?.id;
  if (rootTag !== undefined) emit('NATIVE_CONTAINER_APPEAR', { rootTag });
}

export function closeContainer() {
  phoneState.update({ containers: phoneState.get().containers.slice(0, -1) });
}

export function openPageWithUrl(url: string, title?: string) {
  if (/^kzapp:\/\/driver\//i.test(url)) {
    const { routeName, params } = parseAppLink(url);
    start('DRIVER', { ...params, page: routeName });
  } else {
    open({ kind: /^(https?:\/\/|\/)/i.test(url) ? 'web' : 'native', url, title });
  }
}

unhandledBack.run = () => {
  if (phoneState.get().hostTakesBack) closeContainer();
};

/** Presses the back key, which the host's own dialogs and pages get before the app. */
export function back() {
  const { dialogs, loading, containers } = phoneState.get();
  if (dialogs.length > 0) dialogs.at(-1)?.answer('');
  else if (loading) return;
  else if (containers.at(-1)?.kind === 'module') pressBack();
  else closeContainer();
}

/** An iPhone opens the advertisement in a container of its own; an Android phone leaves that to the app. */
export function showAdvertise() {
  if (system === 'ios') start('V-IRE', { page: 'ViewLaunch' });
}

export function dismissAdvertise() {
  const isAdvertisement = (container: Container) =>
    container.kind === 'module' && container.params.page === 'ViewLaunch';
  phoneState.update({ containers: phoneState.get().containers.filter(one => !isAdvertisement(one)) });
}

/** Closes all pages and starts the app with this module. */
export function restart(module: string) {
  phoneState.update({ containers: [] });
  start(module);
}

function tellAppState(status: 'active' | 'background') {
  phoneState.update({ inBackground: status === 'background' });
  setAppState(status);
  if (system === 'android') emit('AppState', { status });
}

/** Sends the app to the background; after the given time it comes back. */
export async function background(seconds = 1) {
  tellAppState('background');
  await new Promise(resolve => setTimeout(resolve, seconds * 1000));
  tellAppState('active');
  tellAppear();
}
