import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FieldCard } from '#/features/sales/blocks/formRows/FieldCard';
import { FormPage, type FormPageProps } from '#/features/sales/blocks/formRows/FormPage';
import type { Id } from '#/platform/navigation';
import { TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Checkbox } from '#/ui/sales/Checkbox';

interface Props extends Omit<FormPageProps, 'children' | 'load'> {
  /** Under the title. */
  subtitle?: string;
  /** Of which the user chooses one, or none again. */
  problems?: {
    title?: string;
    options: readonly { label: string; value: Id }[];
    /** Empty for none. */
    value: Id;
    onChange: (value: Id) => void;
  };
  /** In the user's own words. */
  remark?: { title?: string; placeholder?: string; value: string; onChange: (text: string) => void };
  /** Stands between the problems and the remark. */
  children?: ReactNode;
}

/** A page that asks what is wrong with something. */
export const FeedbackForm = ({ subtitle, problems, remark, children, ...page }: Props) => (
  <FormPage {...page}>
    {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
    {problems && (
      <FieldCard title={problems.title}>
        <Checkbox column={3} value={problems.value} onChange={problems.onChange}>
          {problems.options.map(problem => (
            <Checkbox.Item key={problem.value} {...problem} />
          ))}
        </Checkbox>
      </FieldCard>
    )}
    {children}
    {remark && (
      <FieldCard title={remark.title}>
        <TextInput
          multiline
          placeholder={remark.placeholder ?? '请输入不超过100字内容'}
          value={remark.value}
          onChangeText={remark.onChange}
          style={styles.remark}
        />
      </FieldCard>
    )}
  </FormPage>
);

const styles = StyleSheet.create({
  subtitle: { paddingHorizontal: 16, fontSize: 12, color: colors.grey },
  remark: {
    height: 132,
    padding: 12,
    borderRadius: 4,
    fontSize: 14,
    color: colors.ink,
    backgroundColor: colors.ground,
  },
});
