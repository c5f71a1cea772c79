import type { ReactNode } from 'react';
import { CurrentPage, type PageProps } from '#/platform/navigation';
import { crashHandlers } from '#/shell/common/crashes';
import { PageBoundary } from '#/shell/common/PageBoundary';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { userWork } from '#/shell/sales/userWork';

const { pageCrashed, popupCrashed } = crashHandlers({ navigatorRegistry, nativeBridge });

export { popupCrashed };

/**
 * Drawn around every sales page: keeps its failures to itself, tells its components where they are, and draws it anew for
 * another user.
 */
export const SalesPageFrame = ({ navigation, children }: PageProps & { children: ReactNode }) => (
  <PageBoundary key={userWork.useUserCount()} navigation={navigation} onCrash={pageCrashed}>
    <CurrentPage.Provider value={navigation}>{children}</CurrentPage.Provider>
  </PageBoundary>
);
