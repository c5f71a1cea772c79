import { Form } from '#/common-components/sales/Form';
import { Card } from '#/facade/Card';
import { useSpeechInput } from './useSpeechInput';

interface Props {
  value: string;
  onChange: (text: string) => void;
}

/** What came of a visit, to type or to speak; what is spoken follows what stands there. */
export function ContentCard({ value, onChange }: Props) {
  const speak = useSpeechInput(text => onChange(value + text));
  return (
    <Card>
      <Card.Header title="请填写拜访详情" />
      <Card.Body>
        <Form.TextArea
          value={value}
          maxLength={1000}
          placeholder="请输入不少于5个字的内容"
          onGetText={onChange}
          onMic={speak}
        />
      </Card.Body>
    </Card>
  );
}
