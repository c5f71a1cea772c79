/** Routes whose pages are still to be built. A feature that brings one takes it out of this list. */
export const unbuiltRoutes = [
  'Search',
  'TbInfo',
  'TbStore',
  'ViewClientThread',
  'ViewCTDetail',
  'ViewCTFaceVisit',
  'ViewCTInfo',
  'ViewIncentiveList',
  'ViewTToolPage',
  'ViewVisitPhone',
] as const;
