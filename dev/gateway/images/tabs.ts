import { icons } from '@iconify-json/ph';
import { colors } from './words';

/** The pictures of tabs hold their labels. */
const tabs: Record<string, [icon: string, label: string] | undefined> = {
  tabbar_home: ['house', '首页'],
  tabbar_store: ['storefront', '商户'],
  tabbar_message: ['chat-circle-dots', '消息'],
  tabbar_tool: ['squares-four', '工具'],
  tabbar_workbench: ['clipboard-text', '工作台'],
  tabbar_team: ['users-three', '团队'],
  tabbar_my: ['user', '我的'],
  tabbar_analysis: ['chart-pie-slice', '分析'],
};

export function homeTab(file: string) {
  const isChosen = !file.endsWith('_unselect');
  const tab = tabs[file.replace('_unselect', '')];
  if (!tab) return undefined;
  const [icon, label] = tab;
  const color = isChosen ? colors.blue : '#8c8c8c';
  const { body } = icons.icons[isChosen ? `${icon}-fill` : icon];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="98" height="98" viewBox="0 0 49 49" color="${color}"><g transform="translate(12.5 5) scale(.09375)">${body}</g><text x="24.5" y="42" font-family="sans-serif" font-size="10" text-anchor="middle" fill="${color}">${label}</text></svg>`;
}
