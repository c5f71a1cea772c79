import { makeAutoObservable } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { storage } from '#/platform/storage';
import { type CouponForm, emptyForm } from './CouponForm';

class CouponFormStore {
  form = emptyForm;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  change(form: CouponForm) {
    this.form = form;
  }
}

/** The coupon that is being made for a merchant, on the form and on the pages where its goods are chosen. */
export const couponForms = keyedStores(() => new CouponFormStore());

const FORMS = 'localCoupon';
/** Tells that the forms which earlier versions kept have been discarded. */
const DISCARDED = 'hasLocalCoupon6';
const OFFERED = 5;

const storedForms = () => storage.load<CouponForm[]>({ key: FORMS }).catch(() => []);

/** The forms of the last coupons that were made on this phone, the newest first. */
export async function recentForms() {
  const isDiscarded = await storage.load<boolean>({ key: DISCARDED }).catch(() => false);
  if (!isDiscarded) {
    await storage.remove({ key: FORMS });
    await storage.save({ key: DISCARDED, data: true });
  }
  return (await storedForms()).slice(0, OFFERED).map(form => ({ ...emptyForm, ...form }));
}

export const rememberForm = async (form: CouponForm) =>
  storage.save({ key: FORMS, data: [form, ...(await storedForms()).slice(0, OFFERED)] });
