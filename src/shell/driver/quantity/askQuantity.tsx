import { type ReactNode, useRef, useState } from 'react';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { KZModal } from '#/ui/common/KZModal';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Stepper, standingNumber } from '#/ui/common/Stepper';

export interface QuantityQuestion {
  title?: string;
  /** Between the title and the stepper. */
  children?: ReactNode;
  /** A warning under the stepper. */
  hintOf?: (quantity: number) => string | undefined;
  no?: string;
  yes?: string;
  min?: number;
  max?: number;
  start?: number;
  decimalLength?: number;
}

interface Props extends QuantityQuestion {
  answer: (quantity?: number) => void;
}

function QuantityForm({ title, children, hintOf, no = '取消', yes = '确定', answer, ...limits }: Props) {
  const { start = 0, ...rules } = limits;
  // What the stepper shows is what counts, also when nobody touches it.
  const [quantity, setQuantity] = useState(Number(standingNumber(start, rules)));
  const hint = hintOf?.(quantity);
  /** The text in the field, if somebody has changed it. */
  const changed = useRef<string>(undefined);
  const confirm = () => {
    const text = changed.current;
    const isMeant = text === undefined || (text !== '' && Number(text) >= (rules.min ?? 0));
    // The smallest number has taken the place of what was below it. An emptied field goes on standing for none.
    if (text !== '') changed.current = undefined;
    // Services read 0 as a withdrawal.
    if (isMeant && quantity > 0) answer(quantity);
    else nativeBridge.showToast('请输入数量');
  };
  return (
    <View style={styles.form}>
      {!isEmpty(title) && <Text style={styles.title}>{title}</Text>}
      {children}
      <Stepper
        {...rules}
        value={quantity}
        styles={stepperStyles}
        onType={text => {
          changed.current = text;
        }}
        onChange={setQuantity}
      />
      {!isEmpty(hint) && <Text style={styles.hint}>{hint}</Text>}
      <View style={styles.buttons}>
        <TouchableOpacity style={styles.button} accessibilityRole="button" onPress={() => answer()}>
          <Text style={styles.no}>{no}</Text>
        </TouchableOpacity>
        <TouchableOpacity style={[styles.button, styles.second]} accessibilityRole="button" onPress={confirm}>
          <Text style={styles.yes}>{yes}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** Asks how many. Whoever leaves the dialog without confirming gives no answer. */
export const askQuantity = (question: QuantityQuestion) =>
  KZModal.popupM<number>({
    closable: true,
    style: { width: DEVICE_WIDTH - 54 },
    content: close => <QuantityForm {...question} answer={close} />,
  });

const line = { borderColor: '$border_color', borderTopWidth: CStyleSheet.hairlineWidth } as const;

const styles = CStyleSheet.create({
  form: { flexShrink: 1, width: '100%', alignItems: 'center', gap: 12 },
  title: { marginTop: 8, marginHorizontal: 24, fontSize: 18, color: '$text_color', textAlign: 'center' },
  hint: { marginHorizontal: 16, fontSize: 14, color: '$error_color', textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', marginTop: 12, ...line },
  button: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  second: { borderColor: '$border_color', borderLeftWidth: CStyleSheet.hairlineWidth },
  no: { fontSize: 17, color: '$text_color' },
  yes: { fontSize: 17, color: '$primary_color' },
});

const stepperStyles = CStyleSheet.create({
  minusWrapper: { width: 40, height: 40 },
  plusWrapper: { width: 40, height: 40 },
  inputWrapper: { width: 98, height: 40 },
});
