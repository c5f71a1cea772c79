import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '#/common-components/sales/Button';
import { Form } from '#/common-components/sales/Form';
import type { ChoiceValue } from '#/facade/Checkbox/Item';
import { submitOnce } from '#/shell/common/submitOnce';
import { SalesPage } from '#/shell/sales/SalesPage';
import { ChoiceCard, type ChoiceCardProps, type ChoiceOption } from './ChoiceCard';

interface Props<Value extends ChoiceValue>
  extends Pick<ChoiceCardProps<Value>, 'heading' | 'options' | 'multiple' | 'max'> {
  title: string;
  onBack: () => void;
  /** Chosen at first. */
  preset?: readonly Value[];
  /** The option that has to be put into words. */
  other?: { value: Value; acceptsBlanks?: boolean };
  submitText?: string;
  /** Hands the choice on or saves it, and then leaves the page. */
  onSubmit: (chosen: ChoiceOption<Value>[], text: string) => unknown;
}

interface State<Value> {
  chosen: readonly Value[];
  text: string;
}

/** A page that asks for a choice. */
export class ChoicePage<Value extends ChoiceValue> extends Component<Props<Value>, State<Value>> {
  override state: State<Value> = { chosen: this.props.preset ?? [], text: '' };

  private readonly submit = submitOnce(async () => {
    const { options, onSubmit } = this.props;
    const { chosen, text } = this.state;
    await onSubmit(
      chosen.flatMap(value => options.find(option => option.value === value) ?? []),
      text,
    );
  });

  override render() {
    const { title, onBack, heading, options, multiple, max, other, submitText = '提交' } = this.props;
    const { chosen, text } = this.state;
    const asksText = other !== undefined && chosen.includes(other.value);
    const isWorded = (other?.acceptsBlanks ? text : text.trim()) !== '';
    return (
      <SalesPage title={title} onPressLeft={onBack}>
        <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <ChoiceCard
            heading={heading}
            options={options}
            multiple={multiple}
            max={max}
            chosen={chosen}
            onChange={next => this.setState({ chosen: next })}
          />
          {asksText && (
            <View style={styles.text}>
              <Form.TextArea
                value={text}
                maxLength={30}
                placeholder="请输入不超过30字内容"
                showIcon={false}
                onGetText={next => this.setState({ text: next })}
              />
            </View>
          )}
          <View style={styles.footer}>
            <Button
              type={chosen.length > 0 && (!asksText || isWorded) ? 'primary' : 'disabled'}
              onPress={this.submit}
            >
              {submitText}
            </Button>
          </View>
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  text: { marginTop: 12, padding: 16, backgroundColor: '#FFFFFF' },
  footer: { padding: 16 },
});
