import type { Clock } from './clock';
import { createFields } from './fields';
import { type Box, layOut } from './layout';
import { findViews, isInput, isModal, isScroll, isText, textOf, type ViewNode } from './views';

const FRAME = 16;
/** The bar of an Android phone, above which its host's containers end. */
const ANDROID_NAVIGATION = 48;
const nowhere: Box = { x: 0, y: 0, width: 0, height: 0 };

type Props = ViewNode['props'];
type HandleEvent = (instance: object, name: string, event: object) => void;

interface Settings {
  clock: Clock;
  width: number;
  height: number;
  /** What the status bar and the like take. */
  insets: Record<'top' | 'right' | 'bottom' | 'left', number>;
  /** Where the window begins for `measureInWindow`: on Android below the status bar, under which the app draws. */
  windowTop: number;
  isAndroid: boolean;
  report: (problem: string) => void;
}

const DEFAULT_PRIORITY = 32;
const DISCRETE_PRIORITY = 2;

/** Views that the phone animates by itself: the script doesn't know how they look now. */
export const animatedViews = new Set<number>();

/** Takes the place of React Native's native half of the screen: keeps the views, lays them out, sends their events. */
export function createScreen(settings: Settings) {
  const { clock, width, height, insets, windowTop, isAndroid, report } = settings;
  /** The height of the container, in which the pages are. Modals have windows of their own. */
  let room = height - (isAndroid ? ANDROID_NAVIGATION : 0);
  const roots = new Map<number, ViewNode[]>();
  const scrolled = new Map<number, [x: number, y: number]>();
  /** The boxes that views have been told about. */
  const told = new Map<number, Box>();
  let boxes = new Map<number, Box>();
  let handle: HandleEvent = () => {};
  let awaitsFrame = false;
  let isStale = false;
  /** Those that gesture-handler follows the finger for. */
  const followed = new Set<number>();
  /** The view whose gesture it is. */
  let responder: ViewNode | undefined;
  let layoutTime = 0;
  /** How urgent React believes the event that it is told of. */
  let priority = DEFAULT_PRIORITY;

  const views = () => [...roots.values()].flat();
  const find = (test: (view: ViewNode) => boolean) => findViews(views(), test);
  /** Phones lay out what was drawn as soon as somebody measures it. */
  function boxOf(view?: ViewNode) {
    layOutAll();
    return boxes.get(view?.tag ?? 0) ?? nowhere;
  }
  function send(view: ViewNode, name: string, event: object = {}) {
    // A press can take the cursor from a field.
    const outer = priority;
    priority = name === 'topScroll' ? DEFAULT_PRIORITY : DISCRETE_PRIORITY;
    handle(view.instance, name, { target: view.tag, ...event });
    priority = outer;
  }
  const fields = createFields({ isAndroid, send });

  function tell(view: ViewNode) {
    if (view.type === 'RCTRawText') report(`The text "${view.props.text}" lies outside of a Text`);
    const box = boxes.get(view.tag);
    const last = told.get(view.tag);
    if (box && !(last && Object.entries(box).every(([key, value]) => last[key as keyof Box] === value))) {
      told.set(view.tag, box);
      fields.resized(view);
      if (view.props.onLayout) send(view, 'topLayout', { layout: box });
      if (!last && view.type === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', { insets, frame: box });
      if (!last && isModal(view)) send(view, 'topShow');
    }
    if (!isText(view)) for (const child of view.children) tell(child);
  }

  function layOutAll() {
    if (!isStale) return;
    isStale = false;
    const start = performance.now();
    boxes = new Map([...roots.values()].flatMap(root => [...layOut(root, width, room, height)]));
    layoutTime += performance.now() - start;
  }

  function drawFrame() {
    awaitsFrame = false;
    layOutAll();
    for (const view of views()) tell(view);
  }

  function pathTo(target: ViewNode, within = views()): ViewNode[] {
    for (const view of within) {
      if (view.tag === target.tag) return [view];
      const path = pathTo(target, view.children);
      if (path.length) return [view, ...path];
    }
    return [];
  }

  function placeInWindow(view: ViewNode): Box {
    const place = { ...boxOf(view), x: 0, y: 0 };
    const path = pathTo(view);
    for (const { tag } of path.slice(path.findLastIndex(isModal) + 1)) {
      const { x, y } = boxes.get(tag) ?? nowhere;
      const [left, top] = tag === view.tag ? [0, 0] : (scrolled.get(tag) ?? [0, 0]);
      place.x += x - left;
      place.y += y - top;
    }
    return place;
  }

  /** What a finger meets at a place: the last view drawn there that takes touches. */
  function viewAt(x: number, y: number, within?: ViewNode[], left = 0, top = 0): ViewNode | undefined {
    const layers = within ?? find(isModal).at(-1)?.children ?? views();
    const upwards = layers.toSorted((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));
    for (const view of upwards.toReversed()) {
      const { pointerEvents, display, overflow } = view.props;
      if (display === 'none' || pointerEvents === 'none') continue;
      if (!isAndroid && (view.props.opacity ?? 1) < 0.01 && !animatedViews.has(view.tag)) continue;
      const box = boxOf(view);
      const [ownLeft, ownTop] = [left + box.x, top + box.y];
      const isInside = x >= ownLeft && x < ownLeft + box.width && y >= ownTop && y < ownTop + box.height;
      if (!isInside && (overflow === 'hidden' || isScroll(view))) continue;
      const [right, down] = scrolled.get(view.tag) ?? [0, 0];
      const inner =
        pointerEvents !== 'box-only' &&
        !isText(view) &&
        viewAt(x, y, view.children, ownLeft - right, ownTop - down);
      if (inner) return inner;
      if (isInside && pointerEvents !== 'box-none') return view;
    }
  }

  const withProps = (view: ViewNode, props: Props) => ({ ...view, props: { ...view.props, ...props } });
  const measures = {
    measure(view: ViewNode, answer: (...box: number[]) => void) {
      const { x, y, width, height } = boxOf(view);
      const place = placeInWindow(view);
      answer(x, y, width, height, place.x, place.y);
    },
    measureInWindow(view: ViewNode, answer: (...box: number[]) => void) {
      const { x, y, width, height } = placeInWindow(view);
      answer(x, y - windowTop, width, height);
    },
    measureLayout(view: ViewNode, relative: ViewNode, _fail: unknown, answer: (...box: number[]) => void) {
      const [a, b] = [view, relative].map(placeInWindow);
      answer(a.x - b.x, a.y - b.y, a.width, a.height);
    },
  };

  /** `nativeFabricUIManager` */
  const fabric = {
    ...measures,
    unstable_DefaultEventPriority: DEFAULT_PRIORITY,
    unstable_DiscreteEventPriority: DISCRETE_PRIORITY,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => priority,
    createNode: (
      tag: number,
      type: string,
      _root: number,
      props: Props | null,
      instance: object,
    ): ViewNode => ({
      tag,
      type,
      props: props ?? {},
      instance,
      children: [],
    }),
    cloneNode: (view: ViewNode) => ({ ...view }),
    cloneNodeWithNewChildren: (view: ViewNode, children: ViewNode[] = []) => ({ ...view, children }),
    cloneNodeWithNewProps: withProps,
    cloneNodeWithNewChildrenAndProps: (view: ViewNode, ...changes: [ViewNode[], Props] | [Props]) => {
      const [children, props] = changes.length === 2 ? changes : [[], changes[0]];
      return { ...withProps(view, props), children };
    },
    createChildSet: (): ViewNode[] => [],
    appendChild(parent: ViewNode, child: ViewNode) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot(root: number, children: ViewNode[]) {
      roots.set(root, children);
      for (const field of findViews(children, isInput)) fields.drawn(field);
      if (!awaitsFrame) clock.after(FRAME, drawFrame);
      awaitsFrame = true;
      isStale = true;
    },
    registerEventHandler(handler: HandleEvent) {
      handle = handler;
    },
    setNativeProps: (view: ViewNode, props: Props) => void Object.assign(view.props, props),
    dispatchCommand(view: ViewNode, command: string, args: unknown[]) {
      const [x = 0, y = 0] = args as number[];
      if (/^scrollTo/.test(command)) scrolled.set(view.tag, [x, y]);
      if (isInput(view)) fields.command(view, command, args);
    },
    findNodeAtPoint() {},
    findShadowNodeByTag_DEPRECATED: (tag: number) => find(view => view.tag === tag)[0],
    compareDocumentPosition: () => 0,
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation: (_config: object, done?: () => void) => done?.(),
    setIsJSResponder(view: ViewNode, isResponder: boolean) {
      responder = isResponder ? view : undefined;
    },
  };

  /** The native module by which references to views measure them. */
  const dom = {
    ...measures,
    setNativeProps: fabric.setNativeProps,
    linkRootNode: (tag: number, instance: object): ViewNode => ({
      tag,
      type: 'Root',
      props: {},
      instance,
      children: [],
    }),
    isConnected: (view?: ViewNode) => boxes.has(view?.tag ?? 0),
    getTagName: (view: ViewNode) => `RN:${view.type}`,
    getTextContent: textOf,
    getChildNodes: (view: ViewNode) => view.children.map(child => child.instance),
    getParentNode: (view: ViewNode) => pathTo(view).at(-2)?.instance,
    getBoundingClientRect(view: ViewNode) {
      const { x, y, width, height } = placeInWindow(view);
      return [x, y, width, height];
    },
    getScrollPosition: (view: ViewNode) => scrolled.get(view.tag) ?? [0, 0],
    getInnerSize: (view: ViewNode) => [boxOf(view).width, boxOf(view).height],
    getScrollSize(view: ViewNode) {
      const { width, height } = boxOf(isScroll(view) ? view.children[0] : view);
      return [width, height];
    },
    getOffset: (view: ViewNode) => [null, boxOf(view).y, boxOf(view).x],
  };

  return {
    fabric,
    dom,
    /** All views, and by their tags each one's place within its parent: for comparisons with the browser's layout. */
    views,
    boxes: () => boxes,
    find,
    placeOf: placeInWindow,
    pathTo,
    viewAt,
    send,
    fields,
    /** The keyboard takes so much of the window. Android's host then makes the container smaller; an iPhone's doesn't. */
    setKeyboard(keyboard: number) {
      if (!isAndroid) return;
      room = height - Math.max(keyboard, ANDROID_NAVIGATION);
      isStale = true;
      clock.after(FRAME, drawFrame);
    },
    /** The milliseconds that the layout took, which phones do beside the script. */
    layoutTime: () => layoutTime,
    /** Every text, field included, on screen. */
    texts: () => find(view => isText(view) || isInput(view)).map(textOf),
    /** `below` is how far below its place the phone shows the view, such as one that sticks to the top. */
    touch(view: ViewNode, phase: 'Start' | 'Move' | 'End' | 'Cancel', below = 0) {
      const { x, y, width, height } = placeInWindow(view);
      const point = {
        identifier: 0,
        target: view.tag,
        timestamp: clock.now(),
        force: 1,
        locationX: width / 2,
        locationY: height / 2,
        pageX: x + width / 2,
        pageY: y + height / 2 + below,
      };
      const touches = phase === 'Start' || phase === 'Move' ? [point] : [];
      send(view, `topTouch${phase}`, { ...point, touches, changedTouches: [point] });
    },
    followFinger: (tag: number) => void followed.add(tag),
    /**
     * Whether a list below the finger moves with it: phones leave a gesture to the view that has taken it, unless
     * gesture-handler moves the list.
     */
    scrolls(view: ViewNode) {
      const path = pathTo(view);
      const taker = path.findIndex(({ tag }) => tag === responder?.tag);
      const list = path.findLastIndex(isScroll);
      return list >= 0 && (taker < 0 || taker > list || followed.has(path[list].tag));
    },
    /** Removes a container's views. */
    remove: (root: number) => void roots.delete(root),
  };
}
