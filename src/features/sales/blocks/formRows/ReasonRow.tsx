import { useMemo } from 'react';
import { FlatPicker } from '#/ui/common/pickers/FlatPicker';
import type { CascadeNode, CascadeValue } from '#/ui/common/pickers/FlatPickerAdapter';
import { Item } from '#/ui/sales/formRows/Item';

/** A reason, with the narrower ones that it covers. */
export type Reason = CascadeNode;

interface Props {
  reasons: readonly Reason[];
  /** From the widest to the one that counts. */
  chosen: readonly Reason[];
  onChange: (chosen: readonly Reason[]) => void;
}

/** The row of a form that asks for a reason out of a tree. */
export function ReasonRow({ reasons, chosen, onChange }: Props) {
  const path = useMemo<CascadeValue[]>(() => chosen.map(({ value }) => value), [chosen]);
  return (
    <FlatPicker autoWidth data={reasons} initialValue={path} onOk={(_, nodes) => onChange(nodes)}>
      <Item title="申请原因" must showArrow value={chosen.at(-1)?.label} placeholder="请选择原因" />
    </FlatPicker>
  );
}
