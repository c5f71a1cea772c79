import { compareStructural } from 'mobx';
import { isLink, type ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import { FilterBean } from '#/ui/common/filter/model/FilterBean';
import type { FilterData, FilterSelectResult } from '#/ui/common/filter/model/types';

export type FilterParams = Record<string, string | number>;

/** What was chosen, and what the defaults were then. */
export type Choice = Record<'chosen' | 'usual', FilterSelectResult['serverActive']>;

/**
 * What is chosen now, of what the filter still has. A tab whose default has changed since, as the day's does overnight, is
 * back at its default.
 */
export function chosenNow({ chosen, usual }: Choice, data: FilterData = {}) {
  const now = new FilterBean({ data }).serverActive;
  const kept = Object.entries(chosen).filter(([tab]) => compareStructural(usual[tab], now[tab]));
  return new FilterBean({ data, serverActive: { ...now, ...Object.fromEntries(kept) } }).serverActive;
}

/** The first choice of each question, as the monitor services take them. */
export function filterParams({ serverActive }: Pick<FilterSelectResult, 'serverActive'>): FilterParams {
  const answers = Object.values(serverActive).flatMap(tab => Object.entries(tab));
  return Object.fromEntries(
    answers.filter(([, chosen]) => chosen.length > 0).map(([key, [first]]) => [key, first]),
  );
}

/** The action with the filter's parameters on its link, so that the page behind it shows the same day. */
export function withFilter(action: ServerActionFields, params: FilterParams): ServerActionFields {
  const actionType = action.actionType ?? action.action_type ?? '';
  const actionContent = action.actionContent ?? action.action_content;
  if (!isLink(action) || !actionContent) return { actionType, actionContent };
  const query = Object.entries(params).map(([key, value]) => `${key}=${value}`);
  const mark = actionContent.includes('?') ? '&' : '?';
  return { actionType, actionContent: `${actionContent}${mark}${[...query, 'queryType=2'].join('&')}` };
}
