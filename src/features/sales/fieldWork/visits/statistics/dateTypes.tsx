import { blockOperations, type DateType } from '#/features/sales/blocks/operations';
import { callsOf } from '#/shell/sales/feature';
import { Tabs } from '#/ui/sales/Tabs';

const { getDateTypeList } = callsOf(blockOperations);

/** The periods that the service counts accompanied visits by. */
export const loadDateTypes = () => getDateTypeList();

interface Props {
  dateTypes?: readonly DateType[];
  activeTab: number;
  onChange: (index: number) => void;
}

export const DateTypeTabs = ({ dateTypes: list = [], activeTab, onChange }: Props) =>
  list.length === 0 ? null : (
    <Tabs
      tabs={list.map(({ date_type_name: label = '' }) => ({ label }))}
      activeTab={activeTab}
      visibleTabsCount={list.length}
      onChange={(_, index) => onChange(index)}
    />
  );
