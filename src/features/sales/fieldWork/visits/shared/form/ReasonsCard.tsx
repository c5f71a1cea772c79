import { AnswerView } from '#/shell/common/AnswerView';
import { Card } from '#/ui/sales/Card';
import { Form } from '#/ui/sales/Form';
import type { Menu } from '../records';

interface Props {
  /** Asks the service what there is to choose from. */
  load: () => Promise<Menu>;
  value: readonly string[];
  /** Gets the chosen keys, and the label that was pressed. */
  onChange: (keys: string[], label: string) => void;
}

/** Why the salesperson visits or calls; he may have several reasons. */
export const ReasonsCard = ({ load, value, onChange }: Props) => (
  <Card>
    <Card.Header title="请选择拜访原因" />
    <Card.Body style={{ paddingBottom: 12 }}>
      <AnswerView isLasting load={load} height={90}>
        {menu => (
          <Form.CheckBox
            data={Object.entries(menu).map(([key, label]) => ({ value: key, label }))}
            value={value}
            columns={3}
            style={{ paddingHorizontal: 0 }}
            onChange={change => onChange(change.value.map(String), change.label)}
          />
        )}
      </AnswerView>
    </Card.Body>
  </Card>
);
