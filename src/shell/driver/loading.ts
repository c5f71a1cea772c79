import { createLoadingCount } from '#/shell/common/loadingCount';
import { nativeBridge } from './nativeBridge';

/** The host's loading indicator, for all that the driver waits for. */
export const loading = createLoadingCount(nativeBridge.showLoading, nativeBridge.hideLoading);
