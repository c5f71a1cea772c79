import type { ReactNode } from 'react';
import type { PageProps } from '#/platform/navigation';
import { crashHandlers } from '#/shell/common/crashes';
import { PageBoundary } from '#/shell/common/PageBoundary';
import { UsersPage } from '#/shell/common/UsersPage';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { signInPages } from '#/shell/sales/signInPages';
import { userWork } from '#/shell/sales/userWork';

const { pageCrashed, popupCrashed } = crashHandlers({ navigatorRegistry, nativeBridge });

export { popupCrashed };

/**
 * Drawn around every sales page: keeps its failures to itself, tells its components where they are, and draws it anew for
 * another user.
 */
export function SalesPageFrame({ navigation, children }: PageProps & { children: ReactNode }) {
  const page = (
    <PageBoundary navigation={navigation} onCrash={pageCrashed}>
      {children}
    </PageBoundary>
  );
  if (signInPages.includes(navigation.state.routeName)) return page;
  return (
    <UsersPage navigation={navigation} work={userWork}>
      {page}
    </UsersPage>
  );
}
