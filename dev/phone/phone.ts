import { existsSync, readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import metroConfig from '../../metro.config.mjs';
import { createClock } from './clock';
import { createEngine } from './engine';
import type { Box } from './layout';
import { createNativeModules, insets, size } from './nativeModules';
import { createNetwork } from './network';
import { createScreen } from './screen';
import { toSources } from './sourceMaps';
import { isInput, isText, textOf, type ViewNode } from './views';

export type System = 'android' | 'ios';

/** So long a person looks before he presses. */
const SEEN_MS = 900;

/** Between two keys. */
const TYPED_MS = 150;

/** Where the keyboard begins. */
export const KEYBOARD_TOP = 508;

interface Settings {
  system: System;
  /** What the host has stored, as JSON. */
  storage: Record<string, string>;
  /** Answers the app's requests. */
  answer: (request: Request) => Promise<Response>;
  bundles?: string[];
}

interface AppRegistry {
  getAppKeys(): string[];
  runApplication(module: string, start: object): void;
}

const moduleId = metroConfig.serializer.createModuleIdFactory();

/** The base bundle comes first, the apps' bundles stand on it. */
function bundlesOf(system: System) {
  const folder = `dist/debug/${system}`;
  if (!existsSync(`${folder}/base.js`)) throw new Error('The phones have no bundles yet: npm run bundle');
  const apps = readdirSync(folder).filter(name => name.endsWith('.js') && name !== 'base.js');
  return ['base.js', ...apps].map(name => `${folder}/${name}`);
}

/** A phone without a phone: runs the bundles that phones get, with stand-ins for all that is native. */
export function createPhone({ system, storage, answer, bundles = bundlesOf(system) }: Settings) {
  const problems = new Set<string>();
  const report = (problem: unknown) => problems.add(toSources(String((problem as Error)?.stack ?? problem)));
  const emit = (event: string, ...args: unknown[]) => engine.__rctDeviceEventEmitter.emit(event, ...args);

  if (system === 'android') Object.assign(size, { width: 360, height: 800 });
  const clock = createClock();
  const windowTop = system === 'android' ? insets.top : 0;
  const screen = createScreen({
    ...size,
    insets,
    windowTop,
    isAndroid: system === 'android',
    clock,
    report,
  });
  const network = createNetwork(answer, emit);
  const known: Record<string, object> = {
    ...createNativeModules({
      system,
      clock,
      storage,
      emit,
      followFinger: screen.followFinger,
      isCameraRefused: () => isCameraRefused,
      onTold: text => told.push(text),
      closeContainer: () => containers.at(-1)?.(),
      allowSwipe: allowed => {
        isSwiped = allowed;
      },
    }),
    NativeDOMCxx: screen.dom,
    NativePerformanceCxx: { now: clock.now },
    Networking: network.module,
  };
  /** Other modules are there too, but never answer. */
  const silent = { get: (module: object, method: string) => Reflect.get(module, method) ?? (() => ({})) };
  const { engine, modules, callable } = createEngine(bundles, {
    clock,
    fabric: screen.fabric,
    nativeModule: name => new Proxy(known[name] ?? {}, silent),
    onError: report,
  });
  const apps = callable.get('AppRegistry')?.() as AppRegistry;

  /** Lets time pass until something holds, and tells whether it does. Time stands still while requests are answered. */
  async function pass(milliseconds: number, holds = () => false) {
    const end = clock.now() + milliseconds;
    do {
      await network.rest();
      if (holds()) return true;
    } while (clock.step(end));
    return false;
  }

  const withText = (text: string) => screen.find(view => isText(view) && textOf(view).includes(text));

  /** What a finger would hit in place of a view on screen. */
  function coverOf(view: ViewNode) {
    const { x, y, width, height } = screen.placeOf(view);
    const hit = screen.viewAt(x + width / 2, y + height / 2);
    const isOne = (path: ViewNode[], { tag }: ViewNode) => path.some(other => other.tag === tag);
    return hit && !isOne(screen.pathTo(view), hit) && !isOne(screen.pathTo(hit), view) ? hit : undefined;
  }

  let lastRoot = 1;
  /** Functions that close the open containers, the one on top last. */
  const containers: (() => void)[] = [];
  let isSwiped = true;
  let isCameraRefused = false;
  const told: string[] = [];

  const phone = {
    emit,
    now: clock.now,
    pass,
    layoutTime: screen.layoutTime,
    texts: screen.texts,
    /** The texts of the host's toasts and alerts. */
    told,
    fields: () => screen.find(isInput),
    find: screen.find,
    views: screen.views,
    boxes: screen.boxes,
    placeOf: screen.placeOf,
    pathTo: screen.pathTo,
    viewAt: screen.viewAt,
    /** Tells a view of something that happened to its native half. */
    send: screen.send,
    /** The user doesn't let the app use the camera. */
    refuseCamera() {
      isCameraRefused = true;
    },
    focus: (field: ViewNode, at?: number) => screen.fields.focus(field, at),
    blur: screen.fields.blur,
    /** The tag of the field that has the cursor. */
    cursorIn: screen.fields.cursorIn,
    /** What the phone itself shows in a field. */
    textIn: screen.fields.textOf,
    showKeyboard() {
      const { width, height } = size;
      const endCoordinates = { screenX: 0, screenY: KEYBOARD_TOP, width, height: height - KEYBOARD_TOP };
      screen.setKeyboard(endCoordinates.height);
      const event = system === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
      emit(event, { duration: 250, easing: 'keyboard', endCoordinates });
    },
    hideKeyboard() {
      screen.setKeyboard(0);
      emit(system === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide');
    },
    /** What went wrong since the last call. */
    takeProblems() {
      const taken = [...problems];
      problems.clear();
      return taken;
    },
    /** The modules that the host can open, without React Native's own. */
    entryModules: () => apps.getAppKeys().filter(name => name !== 'LogBox'),
    /** Opens an entry module and gives a function that closes it, unless the app has done so itself. */
    open(module: string, params: object) {
      // React tells its roots by the last digit.
      lastRoot += 10;
      const rootTag = lastRoot;
      apps.runApplication(module, { rootTag, initialProps: { params }, fabric: true });
      const close = () => {
        if (!containers.includes(close)) return;
        containers.splice(containers.indexOf(close), 1);
        engine.RN$stopSurface(rootTag);
        screen.remove(rootTag);
      };
      containers.push(close);
      return close;
    },
    /** Waits for a text. */
    async see(text: string) {
      if (!(await pass(10_000, () => withText(text).length > 0))) {
        throw new Error(`"${text}" doesn't show. On screen: ${screen.texts().join(' | ')}`);
      }
    },
    async seeNoMore(text: string) {
      if (!(await pass(10_000, () => withText(text).length === 0))) throw new Error(`"${text}" still shows`);
    },
    /** Presses like a person who has seen the page: what is new under his finger takes no press for a moment. */
    async press(target: string | ViewNode, below?: number) {
      await pass(SEEN_MS);
      await phone.pressAtOnce(target, below);
    },
    /** `below` is how far below its place the phone shows the target. */
    async pressAtOnce(target: string | ViewNode, below?: number) {
      if (typeof target === 'string') await phone.see(target);
      const view = typeof target === 'string' ? withText(target)[0] : target;
      await pass(1000, () => screen.placeOf(view).width > 0 && !coverOf(view));
      const covering = coverOf(view);
      if (covering) throw new Error(`"${textOf(view)}" lies under ${textOf(covering) || covering.type}`);
      screen.touch(view, 'Start', below);
      await pass(60);
      // No finger keeps still.
      screen.touch(view, 'Move', below);
      screen.touch(view, 'End', below);
    },
    /** A finger moves on from the middle of a box. Tells whether something scrolls with it. */
    dragFrom({ x, y, width, height }: Box) {
      const view = screen.viewAt(x + width / 2, y + height / 2);
      if (!view) return false;
      screen.touch(view, 'Start');
      const scrolls = screen.scrolls(view);
      screen.touch(view, scrolls ? 'Cancel' : 'End');
      return scrolls;
    },
    /** Types into a field that has the cursor, key by key. ⌫ deletes. */
    async type(field: ViewNode, keys: string) {
      for (const key of keys) {
        screen.fields.press(field, key);
        await pass(TYPED_MS);
      }
    },
    /** Types so fast that the app hears of the keys only after the last one. */
    async typeAhead(field: ViewNode, keys: string) {
      screen.fields.pressAhead(field, [...keys]);
      await pass(TYPED_MS);
    },
    /** Composes a Chinese word of letters, and then chooses it. */
    async compose(field: ViewNode, letters: string, word: string) {
      for (const letter of letters) {
        screen.fields.compose(field, letter);
        await pass(TYPED_MS);
      }
      screen.fields.choose(field, word);
      await pass(TYPED_MS);
    },
    /** The field's text becomes this one, as if it were pasted. */
    fill: screen.fields.fill,
    /** Presses the phone's back key; iPhones have none, so there the arrow of the title bar. */
    async goBack() {
      if (system === 'android') emit('hardwareBackPress');
      else await phone.press(screen.find(({ type }) => type === 'RNSVGSvgView').at(-1) as ViewNode);
    },
    /** A finger moves in from the left edge of an iPhone, whose host then closes the container where it may. */
    swipe: () => isSwiped && containers.at(-1)?.(),
    /** Runs a source file's module and gives what it exports. */
    load: <Exports>(file: string) => engine.__r(moduleId(resolve(file))) as Exports,
    holds: (file: string) => modules.has(moduleId(resolve(file))),
    /** Modules that others need and no bundle holds. */
    missingModules: () => [...modules.values()].flat().filter(id => id != null && !modules.has(id)),
  };
  return phone;
}

export type Phone = ReturnType<typeof createPhone>;
