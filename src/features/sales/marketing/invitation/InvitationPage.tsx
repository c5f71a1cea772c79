import { sendShopCard } from '#/features/sales/blocks/poster/sendShopCard';
import { STATIC_IMG_PREFIX } from '#/platform/images';
import { Clipboard } from '#/platform/ui/clipboard';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { Item } from '#/ui/sales/formRows/Item';
import { invitationOperations } from './operations';
import { showInvitationCode } from './showInvitationCode';

const { getInviterCode, getInvitePoster, getweixinInviteQRCodeUrl, getInviteToolLists } =
  callsOf(invitationOperations);

/** The ways in which a salesperson invites merchants to register. */
export default class InvitationPage extends PageBase {
  private readonly code = new Answer(async () => (await getInviterCode()).inviteCode, true);
  private readonly poster = new Answer(async () => (await getInvitePoster()).invite_poster, true);
  private readonly qrCode = new Answer(async () => (await getweixinInviteQRCodeUrl()).qr_code_url, true);
  private readonly list = new PagedList<{ key: string | number }>({
    end: 'first answer',
    load: async () => (await getInviteToolLists()).tool_list,
  });

  override componentDidMount() {
    this.list.refresh();
    this.keepFresh(this.code);
    this.code.refresh();
    this.poster.refresh();
  }

  /** A page that has been left meanwhile goes on with nothing. */
  private async have(answer: Answer<string | undefined>) {
    // What came empty may be there by now, but not every poster has a picture.
    if (answer.isKnown && !answer.value && answer !== this.poster) await answer.refresh();
    const value = await answer.known();
    return this.props.navigation.isFocused() ? value : undefined;
  }

  private readonly copyCode = async () => {
    const code = await this.have(this.code);
    if (!code) return;
    Clipboard.setString(code);
    nativeBridge.showToast('邀请码已复制');
  };

  private readonly makePoster = async () => {
    const [bgImgUrl, qrCodeUrl] = await Promise.all([this.have(this.poster), this.have(this.qrCode)]);
    if (qrCodeUrl) this.goPage('ViewCommonPosterPage', { bgImgUrl, qrCodeUrl });
  };

  private readonly showCode = async () => {
    const address = await this.have(this.qrCode);
    if (address) showInvitationCode(address);
  };

  private readonly sendCard = async () => {
    const code = await this.have(this.code);
    if (!code) return;
    sendShopCard({
      title: 'Fenmarl商城',
      image: `${STATIC_IMG_PREFIX}empty/share_register_wechat.jpeg`,
      path: `packageAccount/pages/entrance/authLogin/index?iv=${code}_xs_${sessionInfo.app.sales_id}`,
    });
  };

  private readonly ways: Record<string, { title: string; invite: () => Promise<void> } | undefined> = {
    0: { title: '复制我的邀请码', invite: submitOnce(this.copyCode) },
    1: { title: '生成海报', invite: submitOnce(this.makePoster) },
    2: { title: '面对面扫码邀请', invite: submitOnce(this.showCode) },
    3: { title: '邀请微信好友', invite: submitOnce(this.sendCard) },
  };

  override render() {
    return (
      <SalesPage title="注册邀请">
        <SalesList
          list={this.list}
          emptyText=""
          loadAllText=""
          renderItem={({ item: { key } }) => (
            <Item
              title={this.ways[key]?.title}
              value={String(key) === '0' ? this.code.value : ''}
              valueType="cool66"
              showArrow
              wrap={{ height: 46, paddingVertical: 0, justifyContent: 'center' }}
              onPress={this.ways[key]?.invite}
            />
          )}
        />
      </SalesPage>
    );
  }
}
