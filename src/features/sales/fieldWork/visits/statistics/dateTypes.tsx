import { makeAutoObservable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { blockOperations, type DateType } from '#/features/sales/blocks/operations';
import { callsOf } from '#/shell/sales/feature';
import { Tabs } from '#/ui/sales/Tabs';

const { getDateTypeList } = callsOf(blockOperations);

/** The periods that the service offers, loaded with the first list that needs one. */
export class DateTypes {
  list: DateType[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  async idOf(index: number) {
    if (this.list.length === 0) {
      const list = await getDateTypeList();
      runInAction(() => {
        this.list = list;
      });
    }
    return this.list[index]?.date_type_id;
  }
}

interface Props {
  dateTypes: DateTypes;
  activeTab: number;
  onChange: (index: number) => void;
}

export const DateTypeTabs = observer(({ dateTypes: { list }, activeTab, onChange }: Props) =>
  list.length === 0 ? null : (
    <Tabs
      tabs={list.map(({ date_type_name: label = '' }) => ({ label }))}
      activeTab={activeTab}
      visibleTabsCount={list.length}
      onChange={(_, index) => onChange(index)}
    />
  ),
);
