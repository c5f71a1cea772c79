export interface FilterOption {
  filter_name: string;
  /** Explains the option. */
  desc?: string;
  id?: string | number;
  value?: unknown;
  is_default?: string | number;
  block_id?: string | number;
}

export interface OptionGroup<Option extends FilterOption = FilterOption> {
  key: string;
  filter_name: string;
  block_id?: string | number;
  menu?: Option[];
}

/** The places of the chosen options by the key of their group. */
export type ChosenOptions = Record<string, number[]>;
