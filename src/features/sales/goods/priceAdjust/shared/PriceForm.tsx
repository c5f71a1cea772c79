import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import type { Figure } from '#/platform/numbers';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { Good } from '#/ui/common/cards/Good/Good';
import { Tip } from '#/ui/common/display/Tip';
import { colors } from '#/ui/common/theme/colors';
import { Card } from '#/ui/sales/Card';
import { InputItem } from '#/ui/sales/InputItem';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { PayerNote } from './PayerNote';
import { inCents, money } from './prices';
import { useRules } from './RulesButton';
import type { RequestFormProps } from './requestPage';

const MAX_AMOUNT = 100000;

interface Props extends Omit<RequestFormProps, 'onChange'> {
  onChange: (part: { price: string }) => void;
  /** Asked for before. */
  earlierPrice?: Figure;
  /** Stands under the price until one is typed. */
  hint?: string;
  /** What a lower price is justified with. */
  proof: {
    fields: ReactNode;
    isComplete: boolean;
    /** What the goods cost elsewhere. */
    amount?: number;
    send: (price: string) => Promise<unknown>;
  };
}

/** Asks for the price that goods shall have. A higher one holds at once, a lower one needs a proof and a review. */
export function PriceForm({ prices, unit, earlierPrice, hint, proof, input, onChange, ...page }: Props) {
  // As it stands there once the field was left: a mere touch changes nothing.
  const before = inCents({ unit, price: String(earlierPrice || '') });
  const { price: typed = before } = input;
  const type = (text: string) => onChange({ price: text });
  const settled = inCents({ unit, price: typed });
  const price = Number(settled);
  const isRaise = price > unit.price;
  const isLowered = price > 0 && price < unit.price;
  /** Its fields neither come nor go while a price is being typed. */
  const [asksProof, askProof] = useState(isLowered);
  const rules = useRules(prices.loadRules);

  const endTyping = () => {
    type(settled);
    askProof(price < unit.price);
  };

  const submit = async () => {
    page.report('submit');
    if (isRaise) {
      await nativeBridge.showToast(await prices.raise([{ unit, price: price.toFixed(2) }]), 'success');
      page.onSent();
    } else if (Math.max(price, proof.amount ?? 0) > MAX_AMOUNT) {
      nativeBridge.showToast('输入金额过大');
    } else {
      await proof.send(price.toFixed(2));
      await nativeBridge.showToast('已提交，待审核', 'success');
      page.onSent();
    }
  };

  const perPackage = (amount: number) => `${money(amount * unit.size)}/${unit.packageName}`;
  return (
    <FormPage
      white
      title="商品调价"
      header={<PayerNote prices={prices} />}
      action={{ name: '规则', onPress: rules.open }}
      submitText={price > 0 ? `调价至¥${price.toFixed(2)}，提交申请` : '请输入调价金额'}
      hasInput={typed !== before || input.proof !== undefined}
      isComplete={isRaise ? price <= unit.maxPrice : isLowered && proof.isComplete}
      onSubmit={submit}
      footer={
        asksProof &&
        isLowered && (
          <>
            <Amount label="包规金额" amount={perPackage(price)} color={colors.vermilion} />
            <Amount label="调价让利" amount={perPackage(unit.price - price)} color={colors.vermilion} />
          </>
        )
      }
    >
      {rules.popup}
      <Card full>
        <Card.Header
          title="调价商品"
          extra={
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={12}
              style={styles.other}
              onPress={page.chooseOther}
            >
              <Text style={styles.otherText}>更换</Text>
              <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />
            </TouchableOpacity>
          }
        />
        <Good data={{ ...unit.card, time: '', tags: [], price: unit.currentPrices }} />
      </Card>
      <View style={styles.white}>
        <InputItem
          type="numeric"
          labelNumber={7}
          clear
          placeholder="请输入调整后的商品价格"
          value={typed}
          selectTextOnFocus
          onChange={type}
          onBlur={endTyping}
        >
          {'调价金额     ￥'}
        </InputItem>
        {hint && typed === '' && <Tip type="waiting" title={hint} />}
        {price > unit.maxPrice ? (
          <Text style={styles.limit}>{`风险管控，最高调价至 ¥${unit.maxPrice}/${unit.unitName}`}</Text>
        ) : (
          isRaise && (
            <>
              <Amount label="展示价格" amount={prices.shownPrice(unit, price)} color={colors.grey} />
              <Amount label="预计收益" amount={money((price - unit.price) * unit.size)} color={colors.red} />
            </>
          )
        )}
      </View>
      {asksProof && proof.fields}
    </FormPage>
  );
}

const Amount = ({ label, amount, color }: { label: string; amount: string; color: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.amount, { color }]}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  other: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  otherText: { fontSize: 14, color: colors.grey },
  white: { backgroundColor: colors.white },
  limit: { paddingHorizontal: 16, paddingVertical: 12, fontSize: 12, color: colors.red },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  label: { fontSize: 14, color: colors.ink },
  amount: { flexShrink: 1, fontSize: 14 },
});
