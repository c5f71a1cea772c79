import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** A coupon as it is filled in, and as the service gets it. */
export interface CouponForm {
  couponName: string;
  /** The type of the coupon, in words. */
  displayName: string;
  timeType: number;
  /** The days until it can be used, and those on which it can be. */
  deliveryedEffectDay: string;
  validDays: string;
  /** The same two. */
  period: string[];
  validDayType: number;
  /** What has to be bought for it, and what it is worth, in yuan. */
  thresholdMoney: string;
  value: string;
  terminalType: Id[];
  payWay: Id;
  /** The goods that it is for; 0 or nothing for a coupon for classes. */
  saleGoodIds: Id[];
  ssuId: Id;
  sale_class_ids?: Id[];
  /** "sale_class1": one whole class of the first level; "sale_class2": some of the second. */
  sale_class_type?: 'sale_class1' | 'sale_class2';
  /** The goods, or the classes with commas between them. */
  name: string;
  description: string;
  companyId: Id;
}

export const emptyForm: CouponForm = {
  couponName: 'Fenmarl优惠券',
  displayName: '',
  timeType: 2,
  deliveryedEffectDay: '0',
  validDays: '1',
  period: ['0', '1'],
  validDayType: 0,
  thresholdMoney: '',
  value: '',
  terminalType: [0],
  payWay: 0,
  saleGoodIds: [0],
  ssuId: 0,
  name: '',
  description: '',
  companyId: 0,
};

export interface CouponGoods {
  /** The unit that they are sold in. */
  ssu_id: Id;
  name?: string;
  bi_name?: string;
  format?: string;
  price?: Figure;
  /** In the picture store. */
  img?: string;
}

export interface ClassChoice {
  /** `WHOLE_CLASS` for all of the class above. */
  id: Id;
  name: string;
  parent_id: Id;
}

export const WHOLE_CLASS = -1;

const noClasses = { sale_class_ids: undefined, sale_class_type: undefined };
const described = (name: string) => ({ name, description: name && `仅可购买${name}` });
const hasGoods = ({ ssuId }: CouponForm) => !isEmpty(ssuId) && ssuId !== 0;

/** A coupon is for goods or for classes, never for both. */
export const withGoods = (
  form: CouponForm,
  { ssu_id, name = '', bi_name = '' }: CouponGoods,
): CouponForm => ({
  ...form,
  ...noClasses,
  ...described(name),
  saleGoodIds: [ssu_id],
  ssuId: ssu_id,
  displayName: `${bi_name}优惠券`,
});

/** Classes of the second level add up; a whole class takes the place of what was chosen before. */
export function withClass(form: CouponForm, { id, name, parent_id }: ClassChoice): CouponForm {
  const isWhole = Number(id) === WHOLE_CLASS;
  const addsUp = !isWhole && form.sale_class_type === 'sale_class2';
  const held = (addsUp && form.sale_class_ids) || [];
  if (held.includes(id)) return form;
  return {
    ...form,
    ...described(held.length > 0 ? `${form.name},${name}` : name),
    couponName: emptyForm.couponName,
    displayName: 'Fenmarl品类优惠券',
    saleGoodIds: emptyForm.saleGoodIds,
    ssuId: '',
    sale_class_ids: isWhole ? [parent_id] : [...held, id],
    sale_class_type: isWhole ? 'sale_class1' : 'sale_class2',
  };
}

/** The names of what the coupon is for. */
export function namesOf(form: CouponForm) {
  if (!form.name) return [];
  return hasGoods(form) ? [form.name] : form.name.split(',');
}

/** Takes out the goods, or one of the classes. */
export function withoutChoice(form: CouponForm, index: number): CouponForm {
  const names = namesOf(form).filter((_, place) => place !== index);
  if (names.length === 0) {
    const { displayName, saleGoodIds } = emptyForm;
    return { ...form, ...noClasses, ...described(''), displayName, saleGoodIds, ssuId: '' };
  }
  const sale_class_ids = form.sale_class_ids?.filter((_, place) => place !== index);
  return { ...form, ...described(names.join(',')), sale_class_ids };
}

export const withPeriod = (form: CouponForm, period: string[]): CouponForm => ({
  ...form,
  period,
  deliveryedEffectDay: period[0],
  validDays: period[1],
});

/** What has to be corrected before the coupon can be made. */
export function faultOf(form: CouponForm) {
  if (!hasGoods(form) && isEmpty(form.sale_class_ids)) return '请选择优惠商品,或商品分类';
  if (isEmpty(form.thresholdMoney) || isEmpty(form.value)) return '请填写满足条件及优惠';
  if (Number(form.thresholdMoney) <= Number(form.value)) return '优惠金额必须小于门槛金额';
  return isEmpty(form.period) ? '请选择时间限制' : undefined;
}
