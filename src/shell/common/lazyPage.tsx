import { observer } from 'mobx-react';
import {
  Component,
  type ComponentType,
  type JSXElementConstructor,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';
import type { PageParams, PageProps } from '#/platform/navigation';
import { screenChanged } from '#/platform/presses';
import { remembered } from '#/platform/remembered';
import { pageLoads } from './loadingPages';

type Page = ComponentType<PageProps>;

/** What a module exports as its page says which parameters the route takes. */
interface PageModule {
  default: unknown;
}

export type LazyPage<Module> = Page & { module?: Module };

type None = Record<string, never>;
type NamesOf<Tables> = Tables extends unknown ? keyof Tables : never;
type ParamsOf<Props> =
  Props extends PageProps<infer Params, infer _> ? (keyof Params extends never ? None : Params) : PageParams;
type ReadBy<Route> =
  Route extends LazyPage<{ default: JSXElementConstructor<infer Props> }> ? ParamsOf<Props> : PageParams;

/** The parameters of every page in the features' tables of routes. */
export type RoutesOf<Tables> = {
  [Name in NamesOf<Tables>]: ReadBy<Extract<Tables, Record<Name, unknown>>[Name]>;
};

/** A page is drawn anew when a list, an answer or a store that it read while drawing changes. */
const observed = remembered((Page: Page) => (Page.prototype instanceof Component ? observer(Page) : Page));

/**
 * A page that loads when it is first opened. React's own `lazy` would show it 300 ms late: React holds back
 * what takes the place of a fallback. `own` are further properties of the page on this route.
 */
export function lazyPage<Module extends PageModule>(
  load: () => Promise<Module>,
  own?: object,
): LazyPage<Module> {
  let loaded: Page | undefined;

  return props => {
    const [{ Page, failure }, setOutcome] = useState<{ Page?: Page; failure?: Error }>({ Page: loaded });
    useLayoutEffect(() => {
      if (loaded) return;
      load().then(
        module => {
          loaded = observed(module.default as Page);
          setOutcome({ Page: loaded });
          screenChanged();
        },
        failure => setOutcome({ failure }),
      );
    }, []);
    const loads = !Page && !failure;
    useEffect(() => (loads ? pageLoads() : undefined), [loads]);
    if (failure) throw failure;
    return Page && <Page {...own} {...props} />;
  };
}
