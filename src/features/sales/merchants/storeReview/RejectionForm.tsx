import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/ui/sales/Checkbox';
import { Form } from '#/ui/sales/Form';
import { ButtonPair } from './ButtonPair';
import type { Rejection, StoreReview } from './records';

interface Props {
  reasons: StoreReview['no_verify_reason'];
  placeholder: string;
  autoFocus?: boolean;
  value: Rejection;
  onChange: (value: Rejection) => void;
  onSubmit: () => void;
  onCancel: () => void;
}

/** Asks why a store isn't passed, or why it is closed. */
export const RejectionForm = ({ reasons = {}, value, onChange, onSubmit, onCancel, ...field }: Props) => (
  <View style={styles.form}>
    <Checkbox
      value={value.close_type}
      onChange={close_type => onChange({ ...value, close_type: close_type || undefined })}
    >
      {Object.entries(reasons).map(([key, reason]) => (
        <Checkbox.Item key={key} label={reason} value={key} />
      ))}
    </Checkbox>
    <Form.TextArea
      {...field}
      value={value.op_desc}
      maxLength={400}
      showIcon={false}
      onGetText={op_desc => onChange({ ...value, op_desc })}
    />
    <ButtonPair left={{ name: '确认', onPress: onSubmit }} right={{ name: '取消', onPress: onCancel }} />
  </View>
);

const styles = StyleSheet.create({ form: { gap: 12 } });
