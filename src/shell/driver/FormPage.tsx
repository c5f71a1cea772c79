import type { ReactNode } from 'react';
import type { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { useSubmission } from '#/shell/common/useSubmission';
import { Button } from '#/ui/common/Button';
import { CStyleSheet, ScrollView } from '#/ui/common/primitives';
import { DriverPage } from './DriverPage';

interface Props<Value> {
  title?: string;
  /** Whether something would be lost with the page: then it asks before it is left. */
  hasInput: boolean;
  submitText?: string;
  /** Whether there is anything to send: without it the page has no button. */
  canSubmit?: boolean;
  /** Further presses are ignored while it runs. */
  onSubmit: () => Promise<unknown>;
  /** What must be known before anything can be filled in. */
  answer?: Answer<Value>;
  children: ReactNode | ((value: Value) => ReactNode);
}

/** A driver's page with a form that is sent by the button at its end. */
export function FormPage<Value = undefined>(props: Props<Value>) {
  const { title, hasInput, submitText = '提交', canSubmit = true, onSubmit, answer, children } = props;
  const { submit, isSent } = useSubmission(onSubmit);
  const form = (value?: Value) => (
    <>
      <ScrollView style={styles.form}>
        {typeof children === 'function' ? children(value as Value) : children}
      </ScrollView>
      {canSubmit && (
        <Button style={styles.button} onPress={submit}>
          {submitText}
        </Button>
      )}
    </>
  );
  return (
    <DriverPage title={title} hasInput={hasInput && !isSent} safe>
      {answer ? <AnswerView answer={answer}>{form}</AnswerView> : form()}
    </DriverPage>
  );
}

const styles = CStyleSheet.create({
  form: { flex: 1 },
  button: { height: 44, marginHorizontal: 12, marginVertical: 8 },
});
