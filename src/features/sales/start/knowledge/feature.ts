/*
 * Maps five route names to numbered routes and joins them with the request operations into one
 * feature. Each page sits behind an import function, so its module isn't part of this one's static
 * imports.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { knowledgeOperations } from './operations';

export const knowledgeFeature = {
  routes: {
    ViewKnowledge: salesRoute(24617, () => import('./KnowledgePage')),
    ViewSecondKnowledge: salesRoute(24618, () => import('./CategoryPage')),
    ViewSearchKnowledge: salesRoute(24619, () => import('./KnowledgeSearchPage')),
    ViewCommodityArea: salesRoute(24620, () => import('./GoodsAreaPage')),
    ViewSearchCommodity: salesRoute(24621, () => import('./GoodsSearchPage')),
  },
  operations: knowledgeOperations,
} satisfies SalesFeature;
