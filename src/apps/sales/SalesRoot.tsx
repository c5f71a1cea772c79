import type { ModuleProps } from '#/platform/router';
import { Provider } from '#/platform/stores';
import { ENV_NAME, type EntryModule } from '#/shell/sales/environment';
import { salesActions, salesRoutes, salesStores } from './features';
import { NetworkOverlay } from './pages/NetworkOverlay';
import { SalesRootNavigator } from './SalesRootNavigator';

export const salesRoot = (module: EntryModule) => (props: ModuleProps) => {
  // It shows credentials.
  if (props.params?.page === 'NetworkOverlay' && ENV_NAME !== 'production') return <NetworkOverlay />;
  return (
    <Provider {...salesStores} {...salesActions}>
      <SalesRootNavigator {...props} module={module} routes={salesRoutes} />
    </Provider>
  );
};
