/*
 * Loads the options for clients and ways of payment and shows each as a group with one choice. It
 * keeps no choice of its own: the values come from the form, and a press hands back a copy of the
 * form with one field replaced.
 */
import { FieldCard } from '#/features/sales/blocks/formRows/FieldCard';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { Checkbox } from '#/ui/sales/Checkbox';
import { type CouponOption, couponOperations } from '../operations';
import type { CouponForm } from './CouponForm';

const { getCouponConfig } = callsOf(couponOperations);

interface ChoiceProps {
  title: string;
  /**
   * May be missing from the configuration; the group is then shown without options.
   */
  options?: CouponOption[];
  value: number | string;
  /**
   * Not called for an empty key, so the option chosen before stays in the form.
   */
  onChange: (key: number | string) => void;
}

/** One of the options is always chosen. */
const Choice = ({ title, options = [], value, onChange }: ChoiceProps) => (
  <FieldCard title={title}>
    <Checkbox column={3} value={value} onChange={key => key !== '' && onChange(key)}>
      {options.map(option => (
        <Checkbox.Item key={option.key} value={option.key} label={option.value} />
      ))}
    </Checkbox>
  </FieldCard>
);

interface Props {
  /**
   * `terminalType` is a list but is used with one entry here: the first is shown, or 0 if there is
   * none, and a press on 2 stores [2].
   */
  form: CouponForm;
  onChange: (form: CouponForm) => void;
}

/** Where a coupon can be used, and for orders that are paid in which way. */
export const UsageChoices = ({ form, onChange }: Props) => (
  <AnswerView isLasting load={getCouponConfig}>
    {({ platform, pay_way }) => (
      <>
        <Choice
          title="支持客户端"
          options={platform}
          value={form.terminalType[0] ?? 0}
          onChange={key => onChange({ ...form, terminalType: [key] })}
        />
        <Choice
          title="支付方式"
          options={pay_way}
          value={form.payWay}
          onChange={payWay => onChange({ ...form, payWay })}
        />
      </>
    )}
  </AnswerView>
);
