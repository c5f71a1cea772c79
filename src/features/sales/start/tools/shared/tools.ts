import type { PageNavigation } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { type EntryModule, entryModule } from '#/shell/sales/environment';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { goPage, parseServerLink } from '#/shell/sales/openPage';
import { toolsOperations } from '../operations';
import type { Tool } from './records';

const { getToolList } = callsOf(toolsOperations);

/** The shortcuts that the service lets the user have. */
export async function loadTools() {
  const { tool_gray_control, tool_org_configs } = await getToolList();
  return (isYes(tool_gray_control?.is_on) && tool_org_configs?.tool_box) || [];
}

export const isWebTool = ({ clickUrl = '' }: Tool) => clickUrl.startsWith('http');

/** Links of tools name their switches in words. */
const switchOf = (text?: string) => (text === 'true' || text === 'false' ? text === 'true' : text);

/** Opens a page of the web or of the app. With a `current` module, pages of others open in theirs. */
export function openTool(navigation: PageNavigation, tool: Tool, current?: EntryModule) {
  const { title, clickUrl } = tool;
  if (isWebTool(tool)) {
    goPage(navigation, 'RNWebView', { title, webUrl: clickUrl, hideHeader: true });
    return;
  }
  const { module, routeName, params } = parseServerLink(clickUrl);
  const values = Object.fromEntries(Object.entries(params).map(([key, value]) => [key, switchOf(value)]));
  if (!current || entryModule(module) === current) goPage(navigation, routeName, values);
  else nativeBridge.jumpToModule(module, routeName, values);
}
