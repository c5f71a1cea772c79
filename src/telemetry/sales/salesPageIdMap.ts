import type { RouteEntry } from '../tracer/state';

/** Page ids of the sales pages, by their names in lower case. */
export const salesPageIdMap: Record<string, RouteEntry> = {
  viewlogin: { pageId: 10114 },
  chooseorg: { pageId: 10115 },
  homepage: { pageId: 24202 },
  listmode: { pageId: 17202 },
  message: { pageId: 24205 },
  tools: { pageId: 24204 },
  mine: { pageId: 24111 },
  team: { pageId: 24206 },
};
