/*
 * Shows the one bank card of the salesperson as a tile, or a hint when there is none. The card is
 * loaded after mounting into an Answer that both the title bar and the body read. Without a card
 * the title bar offers to add one; with a card, pressing the tile leads on to its details, from
 * where it can be edited.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { BankCard } from './operations';
import { lastDigits, loadBankCard } from './shared/bankCard';

/** The card that a salesperson's reimbursements are paid to. */
export default class MyBankCardPage extends PageBase {
  /**
   * The callback goes along only with the first of the two calls in loadBankCard, the one that
   * asks whether a card exists. When the alert for a refusal there is confirmed, the page closes.
   */
  private readonly card = new Answer(() => loadBankCard(() => this.finishPage()));

  override componentDidMount() {
    this.card.refresh();
  }

  override render() {
    // A salesperson can have one card.
    const mayAdd = this.card.isKnown && !this.card.value;
    // While the answer is not known, mayAdd is false, so the button doesn't show up for somebody
    // who turns out to have a card. It needs a known answer without a value.
    return (
      <SalesPage
        title="我的银行卡"
        right={
          mayAdd ? (
            <IconButton
              icon="icon/icon_plus_linear"
              label="添加银行卡"
              onPress={() => this.goPage('ViewBankCardAdd')}
            />
          ) : undefined
        }
      >
        <AnswerView answer={this.card}>
          {card =>
            card ? (
              <CardTile card={card} onPress={() => this.goPage('ViewBankCardInfo')} />
            ) : (
              <View style={styles.empty}>
                <Text style={styles.hint}>当前暂无添加任何银行卡</Text>
              </View>
            )
          }
        </AnswerView>
      </SalesPage>
    );
  }
}

/**
 * Draws the number as four groups, of which only the last is real: '6214830123456612' becomes ****
 * **** **** 6612. The number of masked groups is fixed and says nothing of the length of the
 * number, which may be 15 to 19 digits by the card rules.
 */
const CardTile = ({ card, onPress }: { card: BankCard; onPress: () => void }) => (
  <View style={styles.page}>
    <TouchableOpacity accessibilityRole="button" style={styles.tile} onPress={onPress}>
      <StaticIcon icon={imgUrl('icon/bank_bg', false)} style={styles.ground} />
      <View style={styles.bank}>
        <StaticIcon icon="icon/bank_com_logo" size={40} />
        <View style={styles.names}>
          <Text style={styles.name}>{card.depositBank}</Text>
          <Text style={styles.kind}>储蓄卡</Text>
        </View>
      </View>
      <View style={styles.number}>
        {['****', '****', '****', lastDigits(card)].map((digits, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place in the number
          <Text key={place} style={styles.digits}>
            {digits}
          </Text>
        ))}
      </View>
    </TouchableOpacity>
    <Text style={styles.hint}>注：目前仅支持添加一张银行卡，如需更换可点击银行卡重新编辑</Text>
  </View>
);

/**
 * The ground picture is placed absolutely and comes first in the tile, so it takes no room and
 * lies beneath the bank and the number. The tile's hidden overflow cuts it off at the rounded
 * corners.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  tile: { gap: 32, padding: 20, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.blue },
  ground: { position: 'absolute', right: 0, bottom: 0, width: 120, height: 120, opacity: 0.2 },
  bank: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.white },
  kind: { fontSize: 12, color: colors.white },
  number: { flexDirection: 'row', justifyContent: 'space-between' },
  digits: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  hint: { fontSize: 12, lineHeight: 18, color: colors.grey },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
