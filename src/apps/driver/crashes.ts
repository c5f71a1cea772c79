/*
 * Makes the handlers for crashed pages and popups from the driver's navigator registry and host
 * bridge, for use by the root navigator.
 */
import { crashHandlers } from '#/shell/common/crashes';
import { ENV_NAME } from '#/shell/driver/environment';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { navigatorRegistry } from '#/shell/driver/navigatorRegistry';

export const { pageCrashed, popupCrashed } = crashHandlers(
  { navigatorRegistry, nativeBridge },
  // Developers see the error itself.
  ENV_NAME === 'production',
);
