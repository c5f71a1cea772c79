import { Platform } from 'react-native';
import {
  ANSWER,
  type Answers,
  type Given,
  type PageNavigation,
  type PageParams,
} from '#/platform/navigation';
import { beforePresses, SEEN_MS } from '#/platform/presses';
import { router } from '#/platform/router';
import { shared } from '#/platform/shared';

export const GUARD_MS = 500;
/** Pages that close as soon as the guard is open. */
const leaving: (() => void)[] = [];

function closeLeaving() {
  while (shared.isClick && leaving.length > 0) leaving.shift()?.();
}

/** What follows from a press at once begins within so much time. */
const AT_ONCE_MS = 50;
let followsPress = false;
let pressTimer: ReturnType<typeof setTimeout> | undefined;
beforePresses(() => {
  followsPress = true;
  clearTimeout(pressTimer);
  pressTimer = setTimeout(() => {
    followsPress = false;
  }, AT_ONCE_MS);
});

let opensAt = 0;
let opening: ReturnType<typeof setTimeout> | undefined;

/** A guard that is shut already may open later, but no sooner. */
function shutGuard(milliseconds = GUARD_MS) {
  const end = performance.now() + milliseconds;
  if (!shared.isClick && end <= opensAt) return;
  shared.isClick = false;
  opensAt = end;
  clearTimeout(opening);
  opening = setTimeout(() => {
    shared.isClick = true;
    closeLeaving();
  }, milliseconds);
}

/** What moves: a page, or whoever opens pages over it. */
export type Mover = Pick<PageNavigation, 'push'> & Partial<Pick<PageNavigation, 'isFocused'>>;

/**
 * One press moves one page: for half a second after a move, anywhere in either app, further presses move none, nor do pages
 * that are covered. What a page does by itself, such as with an answer, goes on.
 */
function passGuard({ isFocused = () => true }: Partial<Pick<PageNavigation, 'isFocused'>>) {
  if (!shared.isClick && (followsPress || !isFocused())) return false;
  shutGuard();
  return true;
}

export function goPage(navigation: Mover, routeName: string, params: PageParams = {}) {
  if (routeName && passGuard(navigation)) navigation.push(routeName, params);
}

/** Closes the page with the given key and all above it, or this page; with none below it, the module. */
export function goBack(navigation: Pick<PageNavigation, 'goBack' | 'isFocused'>, target?: unknown) {
  // A control that is wired straight to this hands over its press event.
  const key = typeof target === 'string' && target ? target : undefined;
  if (passGuard(navigation) && !navigation.goBack(key)) router.back();
}

/** The names and records of pages. */
export type Place<Known> = {
  [Name in keyof Known & string]: [routeName: Name, params?: Partial<Known[Name]>];
}[keyof Known & string];

/**
 * Leaves for the first of these pages that is open for the same record, past all that lies between; with none of them
 * open, goes one page back.
 */
export function leaveFor<Known>(navigation: PageNavigation<unknown, Known>, ...places: Place<Known>[]) {
  if (!passGuard(navigation) || places.some(([routeName, params]) => navigation.backTo(routeName, params)))
    return;
  if (!navigation.goBack()) router.back();
}

/**
 * Ends a page whose work is done, such as a form that was accepted, so that nothing leads back to it: what follows takes
 * its place, or it just goes. What was opened over it meanwhile stays.
 */
export function finishPage<Known, Name extends keyof Known & string>(
  navigation: PageNavigation<unknown, Known>,
  ...[routeName, ...params]: [] | [routeName: Name, ...params: Given<Known[Name]>]
) {
  showNext();
  if (routeName) navigation.replace(routeName, ...(params as Given<Known[Name]>));
  else navigation.remove(router.back);
}

/** Whoever waited for a page may open the next one at once; the user has to see what shows now. */
const showNext = () => setTimeout(() => shutGuard(SEEN_MS));

/** Closes a page that is over, and all above it, wherever the user is. */
export function closeWithAllAbove(navigation: Pick<PageNavigation, 'goBack'>) {
  showNext();
  if (!navigation.goBack()) router.back();
}

/** Ends a page and the one with this key, whose work it has done as well. */
export function finishBoth(navigation: PageNavigation, key: string) {
  showNext();
  navigation.remove(router.back, key);
}

/** Opens a page and waits for what it hands back: nothing when it closes without a choice. */
export const askPage = async <Known, Name extends keyof Known & string>(
  navigation: PageNavigation<unknown, Known>,
  routeName: Name,
  ...params: Given<Known[Name]>
) => (passGuard(navigation) ? navigation.ask(routeName, ...params) : undefined);

const answerOf = ({ params }: { params?: unknown }) => (params as Answers<unknown> | undefined)?.[ANSWER];

/** Whether the page that opened this one waits for what it hands back. */
export const isChooser = ({ state }: Pick<PageNavigation<unknown>, 'state'>) => answerOf(state) !== undefined;

/** Hands something back to the page that asked, while this one goes on. */
export const tellAsker = ({ state }: Pick<PageNavigation<unknown>, 'state'>, answer: unknown) =>
  answerOf(state)?.(answer);

/** Hands a choice to the page that asked for it, and closes this one. */
export function handBack<Known>(navigation: PageNavigation<unknown, Known>, choice: unknown) {
  tellAsker(navigation, choice);
  finishPage(navigation);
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
