import { Form } from '../forms';

const text = { fontSize: 14 };
/** A short answer has its count beside it, not below it. */
const short = {
  textInput: { ...text, height: 22, paddingRight: 48, paddingVertical: 0 },
  bottom: { height: 46 },
};
const long = { textInput: { ...text, height: 94 } };

interface AnswerTextProps {
  value: string;
  maxLength: number;
  placeholder?: string;
  onChange: (text: string) => void;
}

export function AnswerText({ onChange, ...rest }: AnswerTextProps) {
  const isLong = rest.maxLength > 10;
  return (
    <Form.TextArea
      {...rest}
      showIcon={false}
      style={isLong ? { height: 138 } : { height: 46, paddingBottom: 12 }}
      styles={isLong ? long : short}
      onGetText={onChange}
    />
  );
}
