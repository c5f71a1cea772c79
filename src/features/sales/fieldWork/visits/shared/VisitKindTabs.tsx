import { Tabs } from '#/ui/sales/Tabs';

const tabs = [{ label: '到店拜访' }, { label: '电话拜访' }];

interface Props {
  isTelVisit: boolean;
  onChange: (isTelVisit: boolean) => void;
}

/** Shows the visits on site, or those by phone. */
export const VisitKindTabs = ({ isTelVisit, onChange }: Props) => (
  <Tabs
    tabs={tabs}
    activeTab={Number(isTelVisit)}
    visibleTabsCount={tabs.length}
    onChange={(_, index) => onChange(index === 1)}
  />
);
