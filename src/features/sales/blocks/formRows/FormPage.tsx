import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { submitOnce } from '#/shell/common/submitOnce';
import { SalesPage } from '#/shell/sales/SalesPage';
import { BottomBtn } from '../BottomBtn';

interface Props {
  title: string;
  onBack: () => void;
  submitText?: string;
  /** Whether enough is filled in to send it. */
  isComplete: boolean;
  /** Further presses are ignored while it runs. */
  onSubmit: () => Promise<unknown>;
  children: ReactNode;
}

/** A page with a form that is sent by the button at its end. */
export function FormPage({ title, onBack, submitText = '提交', isComplete, onSubmit, children }: Props) {
  const [submit] = useState(() => submitOnce((send: Props['onSubmit']) => send()));
  return (
    <SalesPage title={title} onPressLeft={onBack}>
      <ScrollView
        style={styles.form}
        contentContainerStyle={styles.sections}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
      </ScrollView>
      <BottomBtn text={submitText} disabled={!isComplete} onPress={() => submit(onSubmit)} />
    </SalesPage>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 }, sections: { gap: 12, paddingVertical: 12 } });
