import config from '#config';
import type { Handlers } from '../../sample';

/** Web pages ask their own servers. */
export default (): Handlers => ({});

const webUrl = `${config.CRM_MOBILE}/guide`;

export const sampleParams = {
  RNWebView: { webUrl, title: '业务规则' },
  ViewOldWebview: { webUrl, title: '收银台', hasNav: true },
};
