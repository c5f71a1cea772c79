import type { Answers } from '#/platform/navigation';
import type { WebMessage } from '#/platform/ui/webViewContract';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { WebPage, type WebParams } from './WebPage';

interface Params extends WebParams, Answers<string> {
  hasNav?: boolean;
}

/** A web page whose message goes to the page that waits for one: the cashier, the rules of commissions. */
export default class OldWebViewPage extends WebPage<Params> {
  private readonly hear = ({ data }: WebMessage) => {
    if (!data || !this.isChooser) return;
    if (data.includes('back')) this.stepBack();
    else this.handBack(data);
  };

  protected override browser(webUrl: string) {
    return { url: webUrl, userAgent: 'fenmarlCrm', hearsWindow: true, onMessage: this.hear };
  }

  protected override renderBar() {
    const { title = '标题', hasNav }: Partial<Params> = this.params ?? {};
    return hasNav && <PageHeader title={title || ''} onBack={this.stepBack} />;
  }
}
