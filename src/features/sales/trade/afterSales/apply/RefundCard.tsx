import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import type { Id } from '#/platform/navigation';
import type { PaymentAnswer } from '../records';

type Ways = NonNullable<PaymentAnswer['return_pay_way']>;

/** Some ways need an account that the merchant hasn't bound. */
export const isOffered = ({ isAvailable }: Ways[number]) => Number(isAvailable) === 1;

interface Props {
  ways?: Ways;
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
    options={ways.filter(isOffered).map(({ name, value }) => ({ label: name, value }))}
  />
);
