import { useId, useRef } from 'react';
import { emit } from '#/platform/events';
import { same } from '#/platform/functions';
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
  /** What is answered at first. */
  answers: readonly TipOffAnswer[];
  onChange: (answers: TipOffAnswer[]) => void;
}

/** One question of a tip-off. */
export function ChoiceSection({ title, choices, multiple = false, maxLength, answers, onChange }: Props) {
  const section = useId();
  const spokenFor = useRef('');
  const answerTo = ({ type }: TipOffChoice) => answers.find(({ key }) => same(key, type));
  const speak = useSpeechInput(text => emit('MicEmitter', { key: spokenFor.current, text }));
  return (
    <Form.SelectorInput
      title={title}
      titleStyle={{ fontSize: 14 }}
      desc={multiple ? '(多选)' : undefined}
      multiEnabled={multiple}
      data={choices.map(choice => ({
        // All sections hear what is spoken, and codes are the same in several.
        key: section + choice.type,
        label: choice.name ?? '',
        value: choice.type,
        inputEnabled: isYes(choice.is_input),
        placeHolder: choice.placeHolder,
        maxLength,
        textValue: answerTo(choice)?.value,
      }))}
      defaultSelIndexs={choices.flatMap((choice, index) => (answerTo(choice) ? [index] : []))}
      onSelected={chosen =>
        onChange(
          chosen.map(({ index, desc }) => {
            const { type: key, is_input } = choices[index];
            return { key, value: isYes(is_input) ? desc : undefined };
          }),
        )
      }
      onMic={key => {
        spokenFor.current = key;
        speak();
      }}
    />
  );
}
