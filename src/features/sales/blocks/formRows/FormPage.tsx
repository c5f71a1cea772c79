import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { useLeaveInput } from '#/shell/common/leaveInput';
import { useSubmission } from '#/shell/common/useSubmission';
import { SalesPage } from '#/shell/sales/SalesPage';
import { ScrollView } from '#/ui/common/primitives';
import { IconButton } from '#/ui/sales/IconButton';
import { BottomBtn } from '../BottomBtn';

export interface FormPageProps<Value = undefined> {
  title: string;
  /** The title bar is white and has no line. */
  white?: boolean;
  onBack?: () => void;
  /** A close mark takes the place of the back arrow. */
  closes?: boolean;
  /** A word to press at the right end of the title bar. */
  action?: { name: string; onPress: () => void };
  submitText?: string;
  /** Whether something would be lost with the page: then it asks before it is left. */
  hasInput?: boolean;
  /** Whether enough is filled in to send it. */
  isComplete: boolean;
  /** Further presses are ignored while it runs. */
  onSubmit: () => Promise<unknown>;
  /** Stays in sight above the form. */
  header?: ReactNode;
  /** Stays in sight above the button. */
  footer?: ReactNode;
  /** What the form needs to know before anything can be filled in or sent. */
  load?: () => Promise<Value>;
  children: ReactNode | ((loaded: Value) => ReactNode);
}

/** A page with a form that is sent by the button at its end. */
export function FormPage<Value>(props: FormPageProps<Value>) {
  const {
    title,
    white,
    onBack,
    hasInput = false,
    closes,
    action,
    header,
    submitText = '提交',
    isComplete,
    onSubmit,
    footer,
    load,
    children,
  } = props;
  const { submit, isSent } = useSubmission(onSubmit);
  const leave = useLeaveInput(hasInput && !isSent, onBack);
  const form = (loaded?: Value) => (
    <>
      {header}
      <ScrollView style={styles.form} contentContainerStyle={styles.sections}>
        {typeof children === 'function' ? children(loaded as Value) : children}
      </ScrollView>
      {footer}
      <BottomBtn text={submitText} disabled={!isComplete} onPress={submit} />
    </>
  );
  return (
    <SalesPage
      title={title}
      white={white}
      onBack={leave}
      left={
        closes ? (
          <IconButton label="关闭" icon="icon/new/icon_grey_close" size={14} onPress={leave} />
        ) : undefined
      }
      right={action?.name}
      onPressRight={action?.onPress}
    >
      {load ? (
        <AnswerView isLasting load={load}>
          {form}
        </AnswerView>
      ) : (
        form()
      )}
    </SalesPage>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  sections: { gap: 12, paddingVertical: 12 },
});
