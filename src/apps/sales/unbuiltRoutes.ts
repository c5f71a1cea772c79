/** Routes whose pages are still to be built. A feature that brings one takes it out of this list. */
export const unbuiltRoutes = ['ViewIncentiveList', 'ViewVisitPhone'] as const;
