import { CouponStrip } from '#/features/sales/blocks/coupons/CouponStrip';
import type { CouponForm } from './CouponForm';
import { periodName } from './periods';

interface Props {
  forms: readonly CouponForm[];
  onChoose: (form: CouponForm) => void;
}

/** The last coupons that were made: a press fills in the same again. */
export const RecentForms = ({ forms, onChoose }: Props) => (
  <CouponStrip
    style={{ paddingHorizontal: 16 }}
    coupons={forms.map(({ value, displayName, description, period }) => ({
      worth: value,
      name: displayName,
      condition: description,
      period: periodName(period),
    }))}
    onChoose={place => onChoose(forms[place])}
  />
);
