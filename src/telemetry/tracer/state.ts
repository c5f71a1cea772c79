import { loggable } from '#/platform/redact';
import { Risk } from './messages';
import type { TracerStorage } from './storage';
import type { TracerTransport } from './transport';

export const VERSION = '1.6.X';

export type Fields = Record<string, unknown>;

/** A page view, a click or a request on its way to the log engine. */
export interface EventRecord extends Fields {
  /** The position code: "n", page id, click id and a fourth part. */
  spm?: string;
  /** "1" for a page view or a request, "2" for a click. */
  type?: string | number;
  /** "1" for an ordinary event, "2" for a device risk report. */
  event?: string | number;
  params?: Fields;
  ts?: number;
  /** Unlike that of any other event of this phone. */
  seq_id?: string;
}

export const isRisk = ({ event }: EventRecord) => String(event) === '2';

/** The fields that every record starts from, and those that are asked for when it is made. */
interface Template {
  data: Fields;
  realTime: Record<string, () => unknown>;
}

export function setTemplate(template: Template, fields: Fields) {
  for (const [name, value] of Object.entries(fields)) {
    if (typeof value === 'function') template.realTime[name] = value as () => unknown;
    else template.data[name] = value;
  }
}

export const valuesNow = ({ realTime }: Template): Fields =>
  Object.fromEntries(Object.entries(realTime).map(([name, value]) => [name, value()]));

export interface RouteEntry {
  pageId?: number | string;
  /** What follows the route prefix in the page's address. */
  url?: string;
  /** For automatic page views: 2 changes nothing, any other value switches the page without an event. */
  passed?: number;
  intercepter?: (params: Fields) => Fields;
}

interface PatternRoute extends RouteEntry {
  exp: RegExp;
  parse: { name: string }[];
}

/** Reads page paths such as "/goods/:id"; the first element of what `parse` gives is not used. */
export interface PathParser {
  exp(path: string): RegExp;
  parse(path: string): { name: string }[];
}

export interface CurrentPage {
  page_id: number | string;
  url: string;
  referrer: string;
  params: Fields;
  session_id: string;
  refer_id: string;
}

/** Reports page views by itself; neither app has one. */
interface AutoPilot {
  init(onPage: (page: Fields) => void, onClick: () => void): void;
}

export const defaultSettings = {
  /** The most events in one upload; more than these are uploaded at once. */
  pushLimit: 10,
  /** The most events that wait on the phone. */
  storeLimit: 100,
  autoPilot: false,
  routeMap: {} as Record<string, RouteEntry>,
  routeRegList: [] as PatternRoute[],
  routeUrlPrefix: '',
  routePathName: '',
  routeHook: (_page: CurrentPage & { referParams: Fields }) => {},
  routeIntercepter: (params: Fields) => params,
  /** Gives further fields for each event. */
  promiseParams: (): Fields | undefined | Promise<Fields | undefined> => ({}),
  /** Whether every upload tells about the device. */
  autoRisk: false,
  isDev: true,
};

export type Settings = typeof defaultSettings;

export interface TracerParts {
  xhr: TracerTransport;
  storage: TracerStorage;
  autoPilot?: AutoPilot;
  pathReg?: PathParser;
}

const NOT_IN_RISK_TEMPLATE = ['ts', 'open_id', 'wifi_list'];

/** Everything that one tracer remembers. */
export const createState = (parts: TracerParts) => ({
  ...parts,
  settings: { ...defaultSettings },
  log: (_text: string, _value?: unknown) => {},
  /** Until the tracer has been started, events are staged. */
  loaded: false,
  /** False after a failed upload, until the next one is due. */
  bufferCall: true,

  currentPage: {
    page_id: 0,
    url: '',
    referrer: '',
    params: {},
    session_id: '',
    refer_id: '',
  } as CurrentPage,
  /** `spm` is the click that led to the next page; `trackData` goes with every later click of this page. */
  spmState: { spm: '', trackData: {} as Fields },

  // Empty fields are not sent, so they need no default.
  dotTemplate: {
    data: { sdk_ver: VERSION, event: 1, net: 'unknow', latitude: '0', longitude: '0', commonParams: {} },
    realTime: { ts: () => Date.now() },
  } as Template,
  riskTemplate: {
    data: {
      ...Object.fromEntries(
        Object.keys(Risk)
          .filter(name => !NOT_IN_RISK_TEMPLATE.includes(name))
          .map(name => [name, '']),
      ),
      event: 2,
    },
    realTime: { ts: () => Date.now() },
  } as Template,

  /** Complete events that are not in storage yet, the newest first. */
  pending: [] as EventRecord[],
  writeTimer: undefined as ReturnType<typeof setTimeout> | undefined,
  uploadTimer: undefined as ReturnType<typeof setTimeout> | undefined,
});

export type TracerState = ReturnType<typeof createState>;

const storeTime = { dev: 1000, prod: 3000 };

/** Milliseconds without a new event before an upload. */
export const quietTime = ({ settings }: TracerState) => (settings.isDev ? storeTime.dev : storeTime.prod);

/** Writes to the console without credentials. */
export const consoleLog = (text: string, value?: unknown) =>
  console.log(value === undefined ? text : `${text} ${loggable(value)}`);
