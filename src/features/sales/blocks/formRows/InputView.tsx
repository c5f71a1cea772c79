import { FieldCard, type FieldCardProps } from './FieldCard';
import { SpeechTextArea, type SpeechTextAreaProps } from './SpeechTextArea';

type Props = SpeechTextAreaProps & Omit<FieldCardProps, 'children'>;

/** The section of a form that asks for a description. */
export const InputView = ({ title = '请填写问题描述', must, maxLength = 200, ...area }: Props) => (
  <FieldCard title={title} must={must}>
    <SpeechTextArea {...area} maxLength={maxLength} />
  </FieldCard>
);
