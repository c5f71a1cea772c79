import type { ComponentType } from 'react';
import type { PageProps } from '#/platform/navigation';
import { type LazyPage, lazyPage } from '#/shell/common/lazyPage';

/** A page with the id under which its views and clicks are reported. */
export type SalesRoute = ComponentType<PageProps> & { pageId: number };

/** Declares the page of a route. `own` are further properties that it gets on this route. */
export const salesRoute = <Module extends { default: unknown }>(
  pageId: number,
  load: () => Promise<Module>,
  own?: object,
): LazyPage<Module> & { pageId: number } => Object.assign(lazyPage(load, own), { pageId });
