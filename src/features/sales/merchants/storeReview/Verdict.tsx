import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Form } from '#/ui/sales/Form';
import { ChoiceCard } from '../../blocks/choice/ChoiceCard';
import { FieldCard } from '../../blocks/formRows/FieldCard';
import type { Rejection, StoreReview } from './records';

interface Props {
  isRight: boolean;
  rejection: Rejection;
  reasons: StoreReview['no_verify_reason'];
  /** Asks for more than a reason. */
  describe: string;
  /** Stands beside the question. */
  extra?: ReactElement;
  onChange: (isRight: boolean, rejection: Rejection) => void;
}

/** Asks whether what a merchant says of himself is right, and what is wrong. */
export function Verdict({ isRight, rejection, reasons = {}, describe, extra, onChange }: Props) {
  const answer = (name: string, says: boolean, next: Rejection) => (
    <Button
      type={says === isRight ? 'primary' : 'default'}
      height={40}
      style={says === isRight ? styles.answer : [styles.answer, styles.other]}
      onPress={() => onChange(says, next)}
    >
      {name}
    </Button>
  );
  return (
    <>
      <FieldCard title="该商户信息变更是否正确？" extra={extra}>
        <View style={styles.answers}>
          {/* Who says yes takes back the reason that he has chosen, not what he has written. */}
          {answer('是', true, { op_desc: rejection.op_desc })}
          {answer('否', false, rejection)}
        </View>
      </FieldCard>
      {!isRight && (
        <>
          <ChoiceCard
            heading="请选择该商户当前状态"
            options={Object.entries(reasons).map(([value, label]) => ({ value, label }))}
            chosen={rejection.close_type ? [rejection.close_type] : []}
            onChange={([close_type]) => onChange(false, { ...rejection, close_type })}
          />
          <FieldCard title={describe}>
            <Form.TextArea
              value={rejection.op_desc}
              maxLength={100}
              placeholder="请输入不超过100字的内容"
              showIcon={false}
              onGetText={op_desc => onChange(false, { ...rejection, op_desc })}
            />
          </FieldCard>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
  other: { backgroundColor: colors.ground },
});
