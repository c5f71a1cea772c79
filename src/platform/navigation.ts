import { type ComponentType, createContext, type ReactNode } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: a page knows its parameters and its app's routes, the navigator neither
type Any = any;

/** Whatever a link of a service brings: for pages that hand it on to their service, and for the navigator. */
export type PageParams = Record<string, Any>;

/** Names a record, its kind or its state. Services and their links bring texts and numbers alike. */
export type Id = string | number;

/**
 * What a page is opened with. It may be left out where the page can do without. A record can lack what it should name:
 * the page itself sees to what it requires (`checkParams`).
 */
export type Given<Params> =
  Record<never, never> extends Params
    ? [params?: Params]
    : [params: { [Name in keyof Params]: Params[Name] | undefined }];

// Travels among the parameters, where no link of a service or of the host can name it.
export const ANSWER = Symbol('answer');

/** Belongs to the parameters of a page that hands something back to the one that opened it. */
export interface Answers<Answer> {
  [ANSWER]?: (answer?: Answer) => void;
}

export type AnswerOf<Params> = typeof ANSWER extends keyof Params
  ? Params extends Answers<infer Answer>
    ? Answer
    : never
  : never;

export interface Route<Params = PageParams> {
  key: string;
  routeName: string;
  params?: Params;
  /** Present when the route holds a navigator of its own. */
  routes?: Route[];
  index?: number;
}

export interface NavigationState {
  key: string;
  index: number;
  isTransitioning: boolean;
  routes: Route[];
}

/**
 * What a page moves with: its property `navigation`. `Params` are the page's own, `Known` the routes of its app, each with
 * the parameters that it reads.
 */
export interface PageNavigation<Params = Any, Known = Any> {
  state: Route<Params>;
  push<Name extends keyof Known & string>(routeName: Name, ...params: Given<Known[Name]>): void;
  /**
   * Another page takes the place of this one, also while it is covered. One that is open below for the same record shows
   * again instead.
   */
  replace<Name extends keyof Known & string>(routeName: Name, ...params: Given<Known[Name]>): void;
  /** Opens a page and waits for what it hands back: nothing when it closes without a choice. */
  ask<Name extends keyof Known & string>(
    routeName: Name,
    ...params: Given<Known[Name]>
  ): Promise<AnswerOf<Known[Name]> | undefined>;
  /**
   * Closes all above the page with this name when it is open for the same record: with the same value of each of these
   * parameters. Where it is a tab, shows that. Tells whether there was a way, or this page had gone before.
   */
  backTo<Name extends keyof Known & string>(routeName: Name, params?: Partial<Known[Name]>): boolean;
  /** Back to the page when it is open for the same record, else opens it. */
  navigate<Name extends keyof Known & string>(routeName: Name, ...params: Given<Known[Name]>): void;
  /**
   * Takes the page off the stack, with another one if it has its key, and leaves what lies above it. With none left, their
   * module closes, once that is on top.
   */
  remove(closeModule: () => void, otherKey?: string): void;
  /** Closes the page with this key, or this page, and all above it. Gives false when its module is to close instead. */
  goBack(key?: string): boolean;
  /**
   * Tells each time the page comes on screen, or leaves it, whatever covers it: another page or another module. A
   * listener for "focus" that is added while the page shows is called at once.
   */
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
  /** Whether the page is on screen. */
  isFocused(): boolean;
  /** False once the user has left the page, also while it still goes from the screen. */
  isOpen(): boolean;
  /** Whether the phone has closed the page, as Android does below its camera: the user comes back to it. */
  isTakenAway(): boolean;
  /**
   * No swipe closes the page, on an iPhone nor its module, until the returned function is called: something would be lost
   * with it.
   */
  keepFromSwipe(): () => void;
}

/** Where the back arrow of a page's title bar leads. The tabs of a home screen have none. */
export const WayBack = createContext<(() => void) | undefined>(undefined);

/** The page that draws a component, where its app says so. */
export const CurrentPage = createContext<PageNavigation | undefined>(undefined);

export interface PageProps<Params = Any, Known = Any> {
  navigation: PageNavigation<Params, Known>;
}

/** A mounted navigator, as the app's registry keeps it. */
export interface Navigator {
  readonly state: NavigationState | undefined;
  push(routeName: string, params?: PageParams): void;
  goBack(key: string): boolean;
  reset(routeName: string, params?: PageParams): void;
}

export type Frame = ComponentType<PageProps & { children: ReactNode }>;
