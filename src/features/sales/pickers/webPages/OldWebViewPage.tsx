import type { WebMessage } from '#/platform/ui/webViewContract';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { WebPage, type WebParams } from './WebPage';

interface Params extends WebParams {
  hasNav?: boolean;
  receiveMessage?: (message: string) => void;
}

/** A web page whose messages go to the page that opened it: the cashier, the rules of commissions. */
export default class OldWebViewPage extends WebPage<Params> {
  private readonly hear = ({ data }: WebMessage) => {
    const receiveMessage = this.params?.receiveMessage;
    if (!data || !receiveMessage) return;
    if (data.includes('back')) this.stepBack();
    else receiveMessage(data);
  };

  protected override browser(webUrl: string) {
    return { url: webUrl, userAgent: 'fenmarlCrm', hearsWindow: true, onMessage: this.hear };
  }

  protected override renderBar() {
    const { title = '标题', hasNav }: Partial<Params> = this.params ?? {};
    return hasNav && <PageHeader title={title || ''} onPressLeft={this.stepBack} />;
  }
}
