import { isId, spmParts } from './spm';
import type { EventRecord, Fields, RouteEntry, TracerState } from './state';

/** Left out of a page's parameters: credentials, and fields that every event carries anyway. */
const filterParamNames = [
  'tickets',
  'tickreferrer',
  'app_version',
  'location',
  'is_login',
  'user_code',
  'device_id',
  'city_id',
  'area_id',
  'passport_id',
  'open_id',
  'openChannel',
  'cms_preview_key',
  'ptoken',
  'token',
  'pticket',
  '__analytics__as',
];

function decoded(value: unknown) {
  if (!value) return '';
  try {
    return decodeURIComponent(String(value));
  } catch {
    return String(value);
  }
}

/** The page's entry in the route table, and the parameters that its path holds. */
function findRoute({ settings }: TracerState, path: string): { entry: RouteEntry; pathParams: Fields } {
  const entry = settings.routeMap[path];
  if (entry?.pageId) return { entry, pathParams: {} };
  for (const route of settings.routeRegList) {
    const match = route.exp.exec(path);
    if (!match) continue;
    const pathParams = Object.fromEntries(route.parse.map(({ name }, i) => [name, match[i + 1]]));
    return { entry: route, pathParams };
  }
  return { entry: entry ?? {}, pathParams: {} };
}

export interface PageView {
  pagePath?: string;
  params?: Fields;
  /** 0 records the view, 2 changes nothing, anything else switches the page without an event. */
  passed?: boolean | number;
  /** Reported by the automatic tracker. */
  isAuto?: boolean;
}

/** Makes a page the current one; gives its event when it has a page id and one is wanted. */
export function preparePageEvent(view: PageView, state: TracerState): EventRecord[] {
  const { pagePath = '', passed = false, isAuto = false } = view;
  const { currentPage, settings, spmState } = state;
  state.log('task: prepare page data', view);

  const { routePathName } = settings;
  const path = pagePath.startsWith(routePathName) ? pagePath.slice(routePathName.length) : pagePath;
  const { entry, pathParams } = findRoute(state, path);
  if (passed === 2 || (isAuto && entry.passed === 2)) return [];

  const given = settings.routeIntercepter({ ...view.params, ...pathParams });
  const params = { ...(entry.intercepter?.(given) ?? given) };
  const clickedSpm = spmState.spm;
  const referParams = currentPage.params;

  currentPage.referrer = currentPage.url || decoded(params.tickreferrer);
  currentPage.session_id ||= decoded(params.tickSessionId);
  currentPage.refer_id = decoded(params.tickReferId) || String(params.spm || currentPage.refer_id);
  for (const name of filterParamNames) delete params[name];
  currentPage.params = params;
  currentPage.page_id = entry.pageId ?? 0;
  currentPage.url = entry.url ? settings.routeUrlPrefix + entry.url : path;
  spmState.spm = '';
  spmState.trackData = {};

  if (!isId(currentPage.page_id)) return [];
  settings.routeHook({ ...currentPage, referParams });
  if (passed || (isAuto && entry.passed)) return [];
  return [{ spm: clickedSpm, type: '1', event: '1', ...currentPage }];
}

export interface Click {
  spm?: string;
  params?: Fields;
  /** Names of parameters that go with the page's later clicks; "spm" carries this click into the next page view. */
  track?: string[];
  /** Wins over every other field of the event. */
  baseData?: Fields;
}

export function prepareClickEvents(clicks: Click[], state: TracerState): EventRecord[] {
  const { currentPage, spmState } = state;
  state.log('task: prepare click data', clicks);
  return clicks.flatMap(({ spm, params = {}, track = [], baseData }) => {
    const parts = spmParts(state, spm);
    if (!isId(parts[1]) || !isId(currentPage.page_id)) return [];
    const code = parts.join('.');
    if (!track.length) spmState.spm = '';
    for (const name of track) {
      if (name === 'spm') spmState.spm = code;
      else spmState.trackData[name] = params[name];
    }
    const allParams = { ...spmState.trackData, ...params };
    return [{ spm: code, type: '2', event: '1', ...currentPage, params: allParams, ...baseData }];
  });
}

export interface TracedRequest {
  spm?: string;
  type?: string | number;
  event?: string | number;
  page_id?: number | string;
  params?: Fields;
  extra?: Fields;
}

export function prepareRequestEvents(requests: TracedRequest[], state: TracerState): EventRecord[] {
  const { currentPage } = state;
  state.log('task: prepare request data', requests);
  return requests.flatMap(({ spm, type = '1', event = '1', page_id = 0, params = {}, extra = {} }) => {
    const parts = spmParts(state, spm, page_id);
    if (parts.length ? !isId(parts[1]) : Number(type) !== 1) return [];
    const pageId = isId(page_id) ? page_id : currentPage.page_id;
    return [{ spm: parts.join('.'), type, event, ...currentPage, params, extra, page_id: pageId }];
  });
}

/** Keeps parameters for the page's later clicks. */
export function keepTrackData({ params }: { params: Fields }, { spmState }: TracerState) {
  Object.assign(spmState.trackData, params);
  return [];
}
