import type { ModuleProps } from '#/platform/router';
import { ENV_NAME, type EntryModule } from '#/shell/sales/environment';
import { salesRoutes } from './features';
import { NetworkOverlay } from './pages/NetworkOverlay';
import { SalesRootNavigator } from './SalesRootNavigator';

export const salesRoot = (module: EntryModule) => (props: ModuleProps) => {
  // It shows credentials.
  if (props.params?.page === 'NetworkOverlay' && ENV_NAME !== 'production') return <NetworkOverlay />;
  return <SalesRootNavigator {...props} module={module} routes={salesRoutes} />;
};
