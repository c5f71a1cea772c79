import { type ComponentType, useLayoutEffect, useState } from 'react';
import type { PageProps } from '#/platform/navigation';

type Page = ComponentType<PageProps>;

/**
 * A page that loads when it is first opened. React's own `lazy` would show it 300 ms late: React holds back
 * what takes the place of a fallback.
 */
export function lazyPage(load: () => Promise<{ default: Page }>): Page {
  let loaded: Page | undefined;

  return props => {
    const [{ Page, failure }, setOutcome] = useState<{ Page?: Page; failure?: Error }>({ Page: loaded });
    useLayoutEffect(() => {
      if (loaded) return;
      load().then(
        module => {
          loaded = module.default;
          setOutcome({ Page: loaded });
        },
        failure => setOutcome({ failure }),
      );
    }, []);
    if (failure) throw failure;
    return Page && <Page {...props} />;
  };
}
