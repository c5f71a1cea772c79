/*
 * Gathers the form controls into one `Form` object, so that pages write `Form.TextInput` and need
 * a single import, and passes on the types and helpers that go with them.
 */
import { Card } from './Card';
import { CheckBox } from './CheckBox';
import { ImageSelect } from './ImageSelect';
import { LabelTextInput } from './LabelTextInput';
import { Selector } from './Selector';
import { SelectorInput } from './SelectorInput';
import { TagInput } from './TagInput';
import { TagSelect } from './TagSelect';
import { TextArea } from './TextArea';
import { TextInput } from './TextInput';

/** What pages build their forms of. Their values belong to the page. */
export const Form = {
  Card,
  TextInput,
  TextArea,
  ImageSelect,
  Selector,
  SelectorInput,
  CheckBox,
  LabelTextInput,
  TagSelect,
  TagInput,
};

export { validTextOnChange } from '#/ui/base/core/validTextOnChange';
export type { CheckBoxItem } from './CheckBox';
export { type ImageExample, imageSpace } from './ImageSelect';
export type { SelectedChoice, SelectorInputChoice } from './SelectorInput';
export type { FormTag } from './TagInput';
/**
 * Can be imported by its own name as well as through `Form`.
 */
export { TagInput };
