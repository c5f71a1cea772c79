import type { ComponentType } from 'react';
import { listOf } from '#/platform/functions';
import type { PageProps } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { TabNavigator } from '#/platform/tabs';
import type { TabRoute } from '#/shell/sales/appComponent';
import { useManageModel } from '#/shell/sales/userConfig';
import { SalesPageFrame } from './SalesPageFrame';
import { TabBarIcon } from './TabBarIcon';
import { tabSets, tabs } from './tabSets';

type Pages = Record<string, ComponentType<PageProps>>;

/** The pages that hold the home tabs of each kind of user. */
export function homeTabs(pages: Pages) {
  const holder = (route: TabRoute) => (props: PageProps) => {
    const { icons } = useManageModel();
    const shown = tabs(route, name => name in pages, listOf(icons)).map(({ name, icon }) => ({
      name,
      label: icon.label,
      Page: pages[name],
      renderIcon: (focused: boolean) => <TabBarIcon icon={icon} focused={focused} screen={name} />,
    }));
    return <TabNavigator {...props} tabs={shown} frame={SalesPageFrame} bottomInset={bottomHeight} />;
  };
  const routes = Object.keys(tabSets) as TabRoute[];
  return Object.fromEntries(routes.map(route => [route, holder(route)])) as Record<
    TabRoute,
    ComponentType<PageProps>
  >;
}
