import { isEmpty } from '#/platform/functions';
import type { PageNavigation } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import { getText, setText } from '#/platform/storage';
import { goPage, serverNavigate } from '#/shell/sales/openPage';

export interface Advertisement {
  is_on?: Flag | boolean;
  /** It shows once in each; without one, each time. */
  period?: number | string;
  ad_img?: string;
  /** A web address, or a link to a page of the app. */
  click_url?: string;
}

/** Remembers on the phone, under a name, the period whose advertisement was shown last. */
export const shownPeriod = (name: string) => ({
  isShown: async ({ period }: Advertisement) => !isEmpty(period) && (await getText(name)) === String(period),
  async record({ period }: Advertisement) {
    if (!isEmpty(period)) await setText(name, String(period));
  },
});

/** Opens what an advertisement is for. */
export function followAdvertisement(navigation: PageNavigation, { click_url = '' }: Advertisement) {
  if (click_url.startsWith('http')) goPage(navigation, 'RNWebView', { webUrl: click_url });
  else serverNavigate(navigation, { click_url });
}
