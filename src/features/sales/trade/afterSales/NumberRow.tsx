import type { ComponentProps } from 'react';
import { Item } from '#/ui/sales/formRows/Item';

type Props = Pick<
  ComponentProps<typeof Item>,
  'title' | 'value' | 'placeholder' | 'onChangeText' | 'onFocus'
>;

/** A row of a form that asks for a number. */
export const NumberRow = (props: Props) => (
  <Item must editable keyboardType="numeric" selectTextOnFocus placeholder="请输入" {...props} />
);
