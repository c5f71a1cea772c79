/*
 * Checks the pure functions that change a coupon form, by passing the result of one to the next.
 * What matters is that goods, a whole class and several small classes replace each other without
 * leaving fields behind, and that ids and names stay in step.
 */
import { expect, test } from 'vitest';
import { emptyForm, faultOf, namesOf, withClass, withGoods, withoutChoice } from './CouponForm';

const rice = { id: 200, name: '粮油-大米', parent_id: 2 };
const flour = { id: 201, name: '粮油-面粉', parent_id: 2 };
/**
 * As the chooser hands over a whole class: the id is the same for each of them, and `parent_id`
 * tells which one is meant.
 */
const wholeClass = { id: -1, name: '蔬菜', parent_id: 1 };
/**
 * The comma in the name is there on purpose: names of classes are split at commas, that of goods
 * must stay in one piece.
 */
const eggs = { ssu_id: 7003, name: '鲜鸡蛋,大', bi_name: '鸡蛋' };

test('a coupon is for goods, for one whole class or for several small ones', () => {
  const classes = withClass(withClass(withGoods(emptyForm, eggs), rice), flour);
  expect(classes).toMatchObject({ sale_class_ids: [200, 201], ssuId: '', saleGoodIds: [0] });
  // Choosing a class twice gives back the very same object, not an equal copy.
  expect(withClass(classes, rice)).toBe(classes);

  const flourOnly = withoutChoice(classes, 0);
  expect(flourOnly).toMatchObject({ sale_class_ids: [201], description: '仅可购买粮油-面粉' });
  const none = withoutChoice(flourOnly, 0);
  expect(none).toMatchObject({ name: '', displayName: '', description: '' });
  expect(faultOf(none)).toBe('请选择优惠商品,或商品分类');
  expect(withClass(none, rice)).toMatchObject({ sale_class_ids: [200], name: '粮油-大米' });

  // The id that is kept is 1, from `parent_id`, not the -1 of the choice.
  const whole = withClass(classes, wholeClass);
  expect(whole).toMatchObject({ sale_class_ids: [1], sale_class_type: 'sale_class1', name: '蔬菜' });
  expect(withClass(whole, rice)).toMatchObject({ sale_class_ids: [200], sale_class_type: 'sale_class2' });

  const goods = withGoods(classes, eggs);
  expect(goods).toMatchObject({ ssuId: 7003, sale_class_ids: undefined, displayName: '鸡蛋优惠券' });
  expect(namesOf(goods)).toEqual(['鲜鸡蛋,大']);
});

// A worth of "0" counts as filled in. Equal amounts are a fault: 10 off from 10 on is refused just
// like 10 off from 9 on.
test.each([
  { value: '0', thresholdMoney: '10', fault: undefined },
  { value: '10', thresholdMoney: '10', fault: '优惠金额必须小于门槛金额' },
  { value: '10', thresholdMoney: '9', fault: '优惠金额必须小于门槛金额' },
  { value: '10', thresholdMoney: '', fault: '请填写满足条件及优惠' },
])('a coupon worth $value from $thresholdMoney on: $fault', ({ fault, ...amounts }) => {
  expect(faultOf({ ...withClass(emptyForm, rice), ...amounts })).toBe(fault);
});
