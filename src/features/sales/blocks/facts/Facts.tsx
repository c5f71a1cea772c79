import { isEmpty } from '#/platform/functions';
import { LabelledRow } from './LabelledRow';

interface Props {
  facts: readonly (readonly [label: string, value: string | number | undefined])[];
  labelWidth?: number;
  /** Leaves out what the record doesn't tell. */
  hidesEmpty?: boolean;
}

/** The plain lines of a record; those with more than a text are rows of their own. */
export const Facts = ({ facts, labelWidth, hidesEmpty }: Props) =>
  facts
    .filter(([, value]) => !hidesEmpty || !isEmpty(value))
    .map(([label, value]) => <LabelledRow key={label} label={label} width={labelWidth} value={value} />);
