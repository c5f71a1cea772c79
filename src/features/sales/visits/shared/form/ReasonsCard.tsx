import { useMemo } from 'react';
import { Form } from '#/common-components/sales/Form';
import { Card } from '#/facade/Card';
import type { Menu } from '../records';

interface Props {
  /** What there is to choose from. */
  menu: Menu;
  value: readonly string[];
  /** Gets the chosen keys, and the label that was pressed. */
  onChange: (keys: string[], label: string) => void;
}

/** Why the salesperson visits or calls; he may have several reasons. */
export function ReasonsCard({ menu, value, onChange }: Props) {
  const choices = useMemo(() => Object.entries(menu).map(([key, label]) => ({ value: key, label })), [menu]);
  return (
    <Card>
      <Card.Header title="请选择拜访原因" />
      <Card.Body style={{ paddingBottom: 12 }}>
        <Form.CheckBox
          data={choices}
          value={value}
          columns={3}
          style={{ paddingHorizontal: 0 }}
          onChange={change => onChange(change.value.map(String), change.label)}
        />
      </Card.Body>
    </Card>
  );
}
