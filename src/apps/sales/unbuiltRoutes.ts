/** Routes whose pages are still to be built. A feature that brings one takes it out of this list. */
export const unbuiltRoutes = [
  'Search',
  'TbInfo',
  'TbStore',
  'ViewIncentiveList',
  'ViewTToolPage',
  'ViewVisitPhone',
] as const;
