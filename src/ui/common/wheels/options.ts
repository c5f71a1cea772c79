import { walkCascade } from '#/platform/cascade';
import { same } from '#/platform/functions';

/** The names under which option records hold what a picker reads. */
export interface FieldNames {
  label: string;
  value: string;
  children: string;
}

export const defaultFieldNames: FieldNames = { label: 'label', value: 'value', children: 'children' };

// biome-ignore lint/suspicious/noExplicitAny: pages hand over records of any service, under any field names
export type Option = Record<string, any>;
export type Value = string | number;

interface Wheels {
  /** One list of options for each column, or the first column's alone when the others hang below it. */
  data: readonly (readonly Option[])[];
  cols: number;
  cascade: boolean;
  fieldNames: FieldNames;
}

/** What each column offers, and the option in its band: the one with the column's value, else the first. */
export function columnsOf({ data, cols, cascade, fieldNames }: Wheels, values: readonly unknown[]) {
  const { label, value, children } = fieldNames;
  const reader = {
    hasValue: (option: Option, chosen: unknown) => same(option[value], chosen),
    childrenOf: (option: Option): readonly Option[] => option[children] ?? [],
  };
  const padded = Array.from({ length: cols }, (_, column) => values[column]);
  const levels = cascade
    ? walkCascade(data[0] ?? [], padded, reader)
    : padded.flatMap((chosen, column) => walkCascade(data[column] ?? [], [chosen], reader));
  const none: Option = { [label]: '', [value]: '' };
  return levels.map(({ options, chosen = none }) => {
    const { [children]: _, ...option } = chosen;
    return { options, option, index: Math.max(options.indexOf(chosen), 0) };
  });
}
