import type { ComponentType } from 'react';
import type { PageProps } from '#/platform/navigation';
import { lazyPage } from '#/shell/common/lazyPage';
import type { PricesOf } from './prices';

/** Makes routes of pages that are the same for merchants and for sale areas. */
export const pricePages =
  (pricesOf: PricesOf) =>
  (load: () => Promise<{ default: ComponentType<PageProps & { pricesOf: PricesOf }> }>) =>
    lazyPage(async () => {
      const { default: Page } = await load();
      return { default: page => <Page {...page} pricesOf={pricesOf} /> };
    });
