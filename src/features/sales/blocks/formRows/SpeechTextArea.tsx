import type { ComponentProps } from 'react';
import { Form } from '#/ui/sales/Form';
import { useSpeechInput } from './useSpeechInput';

export interface SpeechTextAreaProps
  extends Pick<ComponentProps<typeof Form.TextArea>, 'placeholder' | 'maxLength' | 'onFocus'> {
  value: string;
  onChange: (text: string) => void;
  /** What is spoken takes the place of the text, which it follows otherwise. */
  replaces?: boolean;
}

/** A text to type or to speak. Only typing ends at `maxLength`. */
export function SpeechTextArea({ value, onChange, replaces, ...area }: SpeechTextAreaProps) {
  const speak = useSpeechInput(text => onChange(replaces ? text : value + text));
  return <Form.TextArea {...area} value={value} onGetText={onChange} onMic={speak} />;
}
