import { Platform } from 'react-native';
import type { PageNavigation, PageParams } from '#/platform/navigation';
import { router } from '#/platform/router';
import { shared } from '#/platform/shared';

export const GUARD_MS = 500;
/** Pages that close as soon as the guard is open. */
const leaving: (() => void)[] = [];
shared.isClick ??= true;

function closeLeaving() {
  while (shared.isClick && leaving.length > 0) leaving.shift()?.();
}

/** One tap moves one page: for half a second after a move, anywhere in either app, further ones are dropped. */
function passGuard() {
  if (!shared.isClick) return false;
  shared.isClick = false;
  setTimeout(() => {
    shared.isClick = true;
    closeLeaving();
  }, GUARD_MS);
  return true;
}

export function goPage(navigation: Pick<PageNavigation, 'push'>, routeName: string, params: PageParams = {}) {
  if (routeName && passGuard()) navigation.push(routeName, params);
}

/** Closes the page with the given key and all above it, or this page; with none below it, the module. */
export function goBack(navigation: Pick<PageNavigation, 'goBack'>, target?: unknown) {
  // A control that is wired straight to this hands over its press event.
  const key = typeof target === 'string' && target ? target : undefined;
  if (passGuard() && !navigation.goBack(key)) router.back();
}

/** For a page that can't stay open. It may still be under construction, and opening it has closed the guard. */
export function leavePage(navigation: Pick<PageNavigation, 'goBack' | 'isFocused'>) {
  leaving.push(() => {
    if (navigation.isFocused()) goBack(navigation);
  });
  setTimeout(closeLeaving);
}

type Values<Params, Names> = Names extends keyof Params
  ? Params[Names] | ''
  : { [Index in keyof Names]: Params[Names[Index] & keyof Params] };

/** One parameter or several; the empty text when there are none at all. */
export function getParam<Params, const Names extends keyof Params | (keyof Params)[]>(
  params: Params | undefined,
  names: Names,
) {
  const value = Array.isArray(names)
    ? names.map(name => params?.[name as keyof Params])
    : params?.[names as keyof Params];
  return (params ? value : '') as Values<Params, Names>;
}

/** The page parameters that a notice of the host carries, on Android as JSON text. */
export function routeParam({ data_param }: { data_param?: unknown }): PageParams {
  if (Platform.OS === 'ios') return data_param as PageParams;
  try {
    return JSON.parse(data_param as string);
  } catch {
    return {};
  }
}

const isPresent = (value: unknown) => Boolean(value) || value === 0;

/** The named parameters, or nothing when one of them is missing. */
export function requiredParams<Params, Name extends keyof Params>(params: Params, names: Name[]) {
  if (!names.every(name => isPresent(params[name]))) return undefined;
  return Object.fromEntries(names.map(name => [name, params[name]])) as Required<Pick<Params, Name>>;
}
