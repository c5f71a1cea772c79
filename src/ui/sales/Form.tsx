import type { ComponentProps } from 'react';
import { type CheckBoxItem, Form as KitForm } from '../common/forms';
import type { CheckBoxProps } from '../common/forms/CheckBox';

const { Card, TextInput, Selector, SelectorInput } = KitForm;

function TextArea<Key>({ style, ...rest }: ComponentProps<typeof KitForm.TextArea<Key>>) {
  return <KitForm.TextArea {...rest} style={[{ borderWidth: 1 }, style]} />;
}

function ImageSelect({ descStyle, ...rest }: ComponentProps<typeof KitForm.ImageSelect>) {
  const small = { fontSize: '$font_size_tag', lineHeight: 14 } as const;
  return <KitForm.ImageSelect {...rest} descStyle={[small, descStyle]} />;
}

function CheckBox<Item extends CheckBoxItem>({ itemStyle, ...rest }: CheckBoxProps<Item>) {
  // Six characters still stand on one line of a small phone.
  const flat = { minHeight: 40, paddingVertical: 0, paddingHorizontal: 2 };
  return (
    <KitForm.CheckBox {...rest} keepsChosen={rest.allowDeselected === false} itemStyle={[flat, itemStyle]} />
  );
}

/** The form of the sales apps: text areas with a border, smaller notes under pictures, flat choices. */
export const Form = { Card, ImageSelect, TextArea, Selector, SelectorInput, TextInput, CheckBox };
