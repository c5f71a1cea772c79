/*
 * Shows the salesperson's bank card as labelled facts, or a placeholder when loading finds no
 * card. The card is asked for once the page has mounted, and AnswerView and the edit button both
 * work from the same Answer. Editing opens the form only for a card whose source is 3; for another
 * card a toast says where it has to be changed.
 */
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import type { BankCard } from './operations';
import { loadBankCard } from './shared/bankCard';

const KEPT_HERE = 3;

const factsOf = (card: BankCard) =>
  [
    ['姓名：', card.accountName],
    ['联系方式：', card.mobile],
    ['证件号码：', card.identifyNumber],
    ['银行卡号：', card.accountNumber],
    ['银行名称：', card.depositBank],
    ['开户行：', card.branchBank],
    ['紧急联系人：', card.emergencyContact],
    ['电话：', card.emergencyContactPhone],
  ] as const;

/** All that is known of the salesperson's card. */
export default class BankCardPage extends PageBase {
  private readonly card = new Answer(() => loadBankCard(() => this.finishPage()));

  override componentDidMount() {
    this.card.refresh();
  }

  private readonly edit = () => {
    // The button is there before the card has come and also when there is none, so a press without
    // a card does nothing.
    const card = this.card.value;
    if (!card) return;
    // Number() makes '3' and 3 count alike. A card without a source gives NaN and so gets the
    // toast.
    if (Number(card.accountSource) === KEPT_HERE) this.goPage('ViewBankCardEdit');
    else nativeBridge.showToast('您是在配送系统存在司机角色，请到配送系统修改银行卡信息', 'info', 3);
  };

  override render() {
    return (
      <SalesPage title="银行卡详情" right="编辑" onPressRight={this.edit}>
        <AnswerView answer={this.card}>
          {card =>
            card ? (
              <PageScroll>
                <DetailCard>
                  <Facts labelWidth={90} facts={factsOf(card)} />
                </DetailCard>
              </PageScroll>
            ) : (
              <EmptyPlaceholder tip="当前暂无添加任何银行卡" />
            )
          }
        </AnswerView>
      </SalesPage>
    );
  }
}
