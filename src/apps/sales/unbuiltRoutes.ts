/** Routes whose pages are still to be built. A feature that brings one takes it out of this list. */
export const unbuiltRoutes = [
  'OpenStore',
  'Search',
  'TbInfo',
  'TbStore',
  'ViewAddClues',
  'ViewAimStoreInfo',
  'ViewClientThread',
  'ViewCTDetail',
  'ViewCTFaceVisit',
  'ViewCTInfo',
  'ViewEditPoiOwner',
  'ViewIncentiveList',
  'ViewTToolPage',
  'ViewVisitPhone',
  'ViewVisitPoiList',
] as const;
