import type { AppTracer } from '#/platform/shared';
import type { Click, PageView, TracedRequest } from './events';
import type { Pipeline } from './Pipeline';
import {
  bootPipeline,
  clickPipeline,
  markPipeline,
  pagePipeline,
  parameterPipeline,
  requestPipeline,
  riskPipeline,
} from './pipelines';
import {
  type CurrentPage,
  consoleLog,
  createState,
  defaultSettings,
  type Fields,
  type PathParser,
  type RouteEntry,
  type Settings,
  setTemplate,
  type TracerParts,
  type TracerState,
} from './state';
import { uploadPipeline } from './upload';

interface InitOptions extends Partial<Omit<Settings, 'isDev' | 'routeRegList' | 'promiseParams'>> {
  env?: string;
  /** Writes what the tracer does to the console, outside production. */
  showLog?: boolean;
  monitorEnable?: boolean;
  // For the monitor only.
  projectName?: string;
  enableSPA?: boolean;
  parseHash?: unknown;
  disableAPIHook?: boolean;
  urlHelper?: unknown;
  ignoreUrls?: unknown[];
  ignoreApis?: unknown[];
  ignoreErrors?: unknown[];
}

interface TracerOptions extends TracerParts {
  /** Fields that every event carries. */
  config: Fields;
  /** Watches errors and requests; neither app has one. */
  monitor?: { init(options: InitOptions): void };
}

const resettable = [
  'pushLimit',
  'storeLimit',
  'autoPilot',
  'routeUrlPrefix',
  'routePathName',
  'routeHook',
  'routeIntercepter',
  'promiseParams',
  'autoRisk',
];

function patternRoutes(routeMap: Record<string, RouteEntry>, parser?: PathParser) {
  if (!parser) return [];
  return Object.entries(routeMap).flatMap(([path, entry]) => {
    const [, ...parse] = parser.parse(path);
    return parse.length ? [{ ...entry, exp: parser.exp(path), parse }] : [];
  });
}

const HEX = '0123456789abcdef';
const randomOf = (characters: string) => characters[Math.floor(Math.random() * characters.length)];

/** Records page views, clicks, requests and device reports. No operation reports a failure to its caller. */
export class Tracer implements AppTracer {
  private readonly state: TracerState;
  private readonly monitor: TracerOptions['monitor'];

  constructor({ config, monitor, ...parts }: TracerOptions) {
    this.state = createState(parts);
    this.monitor = monitor;
    setTemplate(this.state.dotTemplate, config);
  }

  private start(pipeline: Pipeline, data: unknown) {
    pipeline.swim(data, this.state);
  }

  /**
   * Starts the uploads. `params` are the fields of user and device that every event carries, `promiseParams` gives
   * those that are asked for at each event.
   */
  init(options: InitOptions = {}, params: Fields = {}, promiseParams = defaultSettings.promiseParams) {
    const { env = 'stage', showLog = false, monitorEnable = false, routeMap = {} } = options;
    const isDev = env !== 'production';
    const routeRegList = patternRoutes(routeMap, this.state.pathReg);
    this.state.settings = { ...defaultSettings, ...options, promiseParams, isDev, routeRegList };
    if (showLog && isDev) this.state.log = consoleLog;
    this.start(bootPipeline, { config: params });
    if (monitorEnable) this.monitor?.init({ ...options, env });
  }

  /** Replaces single settings. */
  updateConf(settings: Partial<Settings> = { routeHook: defaultSettings.routeHook }) {
    for (const [name, value] of Object.entries(settings)) {
      if (resettable.includes(name)) Object.assign(this.state.settings, { [name]: value });
      else this.state.log('暂不支持此字段配置重置:', name);
    }
  }

  /** New values for the fields that every event carries. */
  updateParam(config: Fields = {}) {
    this.start(parameterPipeline, { config });
  }

  resetUrl(url: string) {
    this.state.currentPage.url = url;
    this.state.log('resetUrl方法即将废弃，请使用setCurrentPage方法替代');
  }

  /** Changes what is known of the current page, without an event. */
  setCurrentPage(page: Partial<CurrentPage> = {}) {
    const { currentPage, log } = this.state;
    for (const [name, value] of Object.entries(page)) {
      if (name in currentPage) Object.assign(currentPage, { [name]: value });
      else log('页面信息不包括此字段', name);
    }
  }

  /** Records a report of what is known of the device. */
  requestRisk(config: Fields = {}) {
    this.start(riskPipeline, { config });
    this.request({ event: '2' });
  }

  click(spm: string | Click[] = '0.0', params: Fields = {}, track: string[] = [], baseData?: Fields) {
    this.start(clickPipeline, Array.isArray(spm) ? spm : [{ spm, params, track, baseData }]);
  }

  /** Keeps parameters for the later clicks of this page. */
  mark(params: Fields = {}) {
    this.start(markPipeline, { params });
  }

  page(pagePath?: string, params: Fields = {}, passed: PageView['passed'] = 0, isAuto = false) {
    this.start(pagePipeline, { pagePath, params, passed, isAuto } satisfies PageView);
  }

  getCurrentPage() {
    return this.state.currentPage;
  }

  request(request: TracedRequest | TracedRequest[] = {}) {
    this.start(requestPipeline, [request].flat());
  }

  createUUid() {
    const pattern = 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx';
    return pattern.replace(/[xy]/g, place => randomOf(place === 'x' ? HEX : '89ab'));
  }

  createSessionId(prefix: string) {
    return prefix ? `${prefix}_${this.createUUid()}` : '';
  }

  /** Uploads what is waiting. */
  push(list: unknown[] = []) {
    this.start(uploadPipeline, list);
  }
}
