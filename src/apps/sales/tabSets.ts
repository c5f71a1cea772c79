import { pixelRatio } from '#/platform/screen';
import type { TabRoute } from '#/shell/sales/appComponent';

/** The tabs of each kind of user, by the route of the page that holds them. */
export const tabSets: Record<TabRoute, string[]> = {
  BBottomTabNavigator: ['HomePage', 'HomePageNew', 'ListMode', 'Message', 'Tools', 'Mine'],
  BManagerBottomTabNavigator: ['Team', 'Message', 'Tools', 'Mine'],
  CSaleBottomTabNavigator: ['ViewCHomePage', 'ViewCClientPage', 'ViewCMinePage'],
  CManagerBottomTabNavigator: ['CTeam', 'CMine'],
  DistrictBottomTabNavigator: ['ViewDistrictHome', 'Team', 'ViewWorkbench', 'ViewDistrictMessage'],
};

export interface TabIcon {
  label: string;
  /** A static image below "tabbar/", or an address. */
  selected: string;
  unselected: string;
}

const ownIcons: [pages: string[], image: string, label: string][] = [
  [['CTeam', 'Team', 'ViewTeam'], 'tabbar_team', '团队'],
  [['CMine', 'Mine', 'ViewCMinePage'], 'tabbar_my', '我的'],
  [['ViewCHomePage', 'HomePage', 'HomePageNew', 'ViewDistrictHome'], 'tabbar_home', '首页'],
  [['ListMode', 'ViewCClientPage'], 'tabbar_store', '商户'],
  [['Tools'], 'tabbar_tool', '工具'],
  [['Message', 'ViewDistrictMessage'], 'tabbar_message', '消息'],
  [['ViewWorkbench'], 'tabbar_workbench', '工作台'],
];

/** A tab that the gateway wants shown, with its pictures for both densities. */
export interface ServerTab {
  front: string;
  icon: Record<'selected_x2' | 'selected_x3' | 'default_x2' | 'default_x3', string>;
}

function iconOf(name: string, servers?: ServerTab): TabIcon {
  const [, image = '', label = name] = ownIcons.find(([pages]) => pages.includes(name)) ?? [];
  if (!servers) return { label, selected: image, unselected: `${image}_unselect` };
  const isDouble = pixelRatio === 2;
  const { selected_x2, selected_x3, default_x2, default_x3 } = servers.icon;
  return {
    label,
    selected: isDouble ? selected_x2 : selected_x3,
    unselected: isDouble ? default_x2 : default_x3,
  };
}

/**
 * The tabs that a user sees. The gateway may choose among those of his kind and order them; when its list leaves none,
 * all of them show. Of the two home pages there is only one.
 */
export function tabs(route: TabRoute, isKnown: (name: string) => boolean, icons: ServerTab[] = []) {
  const own = tabSets[route].filter(isKnown);
  const servers = icons.filter(({ front }) => own.includes(front));
  const names = servers.length > 0 ? servers.map(({ front }) => front) : own;
  const isHidden = (name: string) => name === 'HomePageNew' && names.includes('HomePage');
  return names
    .map((name, index) => ({ name, icon: iconOf(name, servers[index]) }))
    .filter(tab => !isHidden(tab.name));
}
