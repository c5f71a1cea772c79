import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { same } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import type { ChoiceValue } from '#/ui/sales/Checkbox/Item';
import { Form } from '#/ui/sales/Form';
import { FormPage } from '../formRows/FormPage';
import { ChoiceCard, type ChoiceCardProps, type ChoiceOption } from './ChoiceCard';

interface Props<Value extends ChoiceValue>
  extends Pick<ChoiceCardProps<Value>, 'heading' | 'options' | 'multiple' | 'max'> {
  title: string;
  onBack?: () => void;
  /** Chosen at first. */
  preset?: readonly Value[];
  /** The option that has to be put into words. */
  other?: { value: Value; acceptsBlanks?: boolean };
  submitText?: string;
  /** Hands the choice on or saves it, and then leaves the page. */
  onSubmit: (chosen: ChoiceOption<Value>[], text: string) => unknown;
}

/** A page that asks for a choice. */
export function ChoicePage<Value extends ChoiceValue>(props: Props<Value>) {
  const { title, onBack, preset = [], other, submitText, onSubmit, ...card } = props;
  const [chosen, choose] = useState(preset);
  const [text, setText] = useState('');
  const asksText = chosen.some(value => same(value, other?.value));
  const isWorded = (other?.acceptsBlanks ? text : text.trim()) !== '';
  const entries = chosen.flatMap(value => card.options.find(option => option.value === value) ?? []);
  return (
    <FormPage
      title={title}
      submitText={submitText}
      isComplete={chosen.length > 0 && (!asksText || isWorded)}
      onBack={onBack}
      onSubmit={async () => onSubmit(entries, text)}
    >
      <ChoiceCard {...card} chosen={chosen} onChange={choose} />
      {asksText && (
        <View style={styles.text}>
          <Form.TextArea
            value={text}
            maxLength={30}
            placeholder="请输入不超过30字内容"
            showIcon={false}
            onGetText={setText}
          />
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({ text: { padding: 16, backgroundColor: colors.white } });
