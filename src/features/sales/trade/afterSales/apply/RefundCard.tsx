import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import type { Id } from '#/platform/navigation';
import type { PaymentAnswer } from '../records';

interface Props {
  ways: PaymentAnswer['return_pay_way'];
  note?: string;
  chosen: readonly Id[];
  onChange: (chosen: Id[]) => void;
}

/** Asks how the merchant gets his money back. */
export const RefundCard = ({ ways = [], ...card }: Props) => (
  <ChoiceCard
    {...card}
    heading="退款方式"
    must
    options={ways
      .filter(({ isAvailable }) => Number(isAvailable) === 1)
      .map(({ name, value }) => ({ label: name, value }))}
  />
);
