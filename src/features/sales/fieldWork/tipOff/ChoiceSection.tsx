import { useId, useRef } from 'react';
import { emit } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { Form } from '#/ui/sales/Form';
import { useSpeechInput } from '../../blocks/formRows/useSpeechInput';
import type { TipOffAnswer, TipOffChoice } from './records';

interface Props {
  title: string;
  choices: readonly TipOffChoice[];
  /** Several may be chosen. */
  multiple?: boolean;
  /** Of the words for a choice. */
  maxLength: number;
  /** Gets nothing while words are missing. */
  onChange: (answers: TipOffAnswer[]) => void;
}

/** One question of a tip-off. */
export function ChoiceSection({ title, choices, multiple = false, maxLength, onChange }: Props) {
  const section = useId();
  const spokenFor = useRef('');
  const speak = useSpeechInput(text => emit('MicEmitter', { key: spokenFor.current, text }));
  return (
    <Form.SelectorInput
      title={title}
      titleStyle={{ fontSize: 14 }}
      desc={multiple ? '(多选)' : undefined}
      multiEnabled={multiple}
      data={choices.map(({ name = '', type, is_input, placeHolder }) => ({
        // All sections hear what is spoken, and codes are the same in several.
        key: section + type,
        label: name,
        value: type,
        inputEnabled: isYes(is_input),
        placeHolder,
        maxLength,
      }))}
      onSelected={chosen => {
        const isWorded = chosen.every(({ desc, index }) => !isYes(choices[index].is_input) || !isEmpty(desc));
        const answers = chosen.map(({ index, desc }) => ({
          key: choices[index].type,
          value: desc || undefined,
        }));
        onChange(isWorded ? answers : []);
      }}
      onMic={key => {
        spokenFor.current = key;
        speak();
      }}
    />
  );
}
