import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { clamp } from '../../numbers';

/** Told how far a finger pulls a list down beyond its top. */
export interface Pull {
  move(distance: number): void;
  release(): void;
}

/** A list's pull, by the list's element. */
export const pulls = new WeakMap<Element, Pull>();

const scrollers = new WeakMap<Element, Scroller>();

/** The scroll views that an element lies in, the innermost first. */
export function scrollersAround(element: Element | null) {
  const found: Scroller[] = [];
  for (let at = element; at; at = at.parentElement) {
    const scroller = scrollers.get(at);
    if (scroller) found.push(scroller);
  }
  return found;
}

type Event = 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd';

/** How long a thrown list glides, in ms; shorter when it settles on a row or page. */
const GLIDE = 325;
const SETTLE = 90;
/** A light throw is enough to turn a page. */
const PAGE_THROW = 1000;

/** Moves one scroll view as a phone does: dragged, thrown, snapping, and telling when it comes to rest. */
export class Scroller {
  private rest: number | undefined;
  private frame: number | undefined;
  private jumped: number | undefined;
  private held = false;
  private driven = false;
  private from = 0;
  private speed = 0;
  private movedAt = 0;

  constructor(
    private readonly node: HTMLElement,
    readonly props: () => ScrollViewProps,
  ) {
    scrollers.set(node, this);
    node.addEventListener('scroll', this.scrolled);
    node.addEventListener('wheel', this.wheel, { passive: false });
  }

  remove() {
    this.stop();
    clearTimeout(this.rest);
    scrollers.delete(this.node);
    this.node.removeEventListener('scroll', this.scrolled);
    this.node.removeEventListener('wheel', this.wheel);
  }

  get horizontal() {
    return this.props().horizontal === true;
  }
  get offset() {
    return this.horizontal ? this.node.scrollLeft : this.node.scrollTop;
  }
  private set offset(offset: number) {
    if (this.horizontal) this.node.scrollLeft = offset;
    else this.node.scrollTop = offset;
  }
  private get length() {
    return this.horizontal ? this.node.clientWidth : this.node.clientHeight;
  }
  get limit() {
    return (this.horizontal ? this.node.scrollWidth : this.node.scrollHeight) - this.length;
  }
  private get interval() {
    return this.props().pagingEnabled ? this.length : this.props().snapToInterval;
  }

  canMove(forward: boolean) {
    if (this.props().scrollEnabled === false) return false;
    return forward ? this.offset < this.limit - 1 : this.offset > 0 || pulls.has(this.node);
  }

  /** The browser scrolls under a finger by itself, but it neither snaps as a phone nor pulls. */
  needsHelp(forward: boolean) {
    return !!this.interval || (!forward && this.offset <= 0);
  }

  /** Moves at once. A phone reports no coming to rest after that. */
  jump(x = 0, y = 0) {
    const before = this.offset;
    this.stop();
    this.node.scroll({ left: x, top: y, behavior: 'instant' });
    if (this.offset !== before) this.jumped = this.offset;
  }

  /** The browser's own smooth scrolling pauses on a busy machine, which looks like a rest between two places. */
  glideTo(offset: number) {
    this.halt();
    const target = clamp(offset, 0, this.limit);
    if (Math.abs(target - this.offset) >= 1) this.glide(target, SETTLE);
  }

  /** This and the following take the moment of the finger's event: a busy page hears of it late. */
  grab(at: number) {
    this.stop();
    this.held = true;
    this.from = this.offset;
    this.speed = 0;
    this.movedAt = at;
    this.driven = false;
    this.report('onScrollBeginDrag');
  }

  /** Follows a finger that has moved this far since it grabbed the view. */
  drag(distance: number, at: number) {
    const before = this.offset;
    this.offset = Math.max(this.from - distance, 0);
    this.speed = 0.7 * ((this.offset - before) / Math.max(at - this.movedAt, 1)) + 0.3 * this.speed;
    this.movedAt = at;
    this.driven = true;
    pulls.get(this.node)?.move(Math.max(distance - this.from, 0));
  }

  drop(at: number) {
    if (at - this.movedAt > 60) this.speed = 0;
    this.held = false;
    this.report('onScrollEndDrag');
    this.report('onMomentumScrollBegin');
    // What the browser scrolled by itself also glides by itself.
    if (!this.driven) return this.awaitRest();
    pulls.get(this.node)?.release();
    const reach = this.props().pagingEnabled ? PAGE_THROW : GLIDE;
    this.glide(this.snap(this.offset + this.speed * reach, this.from));
  }

  /** The nearest place where the view may rest; a throw turns one page at most. */
  private snap(offset: number, from = this.offset) {
    const { pagingEnabled, disableIntervalMomentum } = this.props();
    const interval = this.interval;
    if (!interval) return clamp(offset, 0, this.limit);
    let index = Math.round(offset / interval);
    if (pagingEnabled || disableIntervalMomentum) {
      const start = Math.round(from / interval);
      index = clamp(index, start - 1, start + 1);
    }
    return clamp(index * interval, 0, this.limit);
  }

  private glide(target: number, pace = this.interval ? SETTLE : GLIDE) {
    const start = this.offset;
    const began = performance.now();
    const step = (now: number) => {
      const left = (target - start) * Math.exp((began - now) / pace);
      const arrived = Math.abs(left) < 0.5;
      this.offset = arrived ? target : target - left;
      this.frame = arrived ? undefined : requestAnimationFrame(step);
      if (arrived) this.awaitRest();
    };
    this.stop();
    step(began);
  }

  /** A finger laid on a gliding view halts it; it then still settles on a row or page. */
  halt() {
    if (!this.frame) return;
    this.stop();
    this.awaitRest();
  }

  private stop() {
    if (this.frame) cancelAnimationFrame(this.frame);
    this.frame = undefined;
  }

  private scrolled = () => {
    const jumped = this.offset === this.jumped;
    this.jumped = undefined;
    if (!jumped) this.awaitRest();
  };

  private awaitRest() {
    clearTimeout(this.rest);
    this.rest = window.setTimeout(() => {
      if (this.held || this.frame) return;
      this.speed = 0;
      const place = this.snap(this.offset);
      if (Math.abs(place - this.offset) > 1) this.glide(place);
      else this.report('onMomentumScrollEnd');
    }, 100);
  }

  /** A mouse wheel turns one way only, so it moves a sideways strip where nothing else can scroll. */
  private wheel = (event: WheelEvent) => {
    if (event.deltaX || !this.horizontal) return this.halt();
    if (this.props().scrollEnabled === false) return;
    const around = scrollersAround(event.target as Element);
    if (around.some(other => !other.horizontal && other.limit > 0)) return;
    event.preventDefault();
    if (!this.interval) this.offset += event.deltaY;
    else if (!this.frame) this.glide(this.snap(this.offset + Math.sign(event.deltaY) * this.interval));
  };

  private report(name: Event) {
    const { node, horizontal, speed } = this;
    const nativeEvent: NativeScrollEvent = {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      velocity: { x: horizontal ? speed : 0, y: horizontal ? 0 : speed },
      zoomScale: 1,
    };
    this.props()[name]?.({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>);
  }
}
