import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { knowledgeOperations } from './operations';

export const knowledgeFeature = {
  routes: {
    ViewKnowledge: salesPage(24617, () => import('./KnowledgePage')),
    ViewSecondKnowledge: salesPage(24618, () => import('./CategoryPage')),
    ViewSearchKnowledge: salesPage(24619, () => import('./KnowledgeSearchPage')),
    ViewCommodityArea: salesPage(24620, () => import('./GoodsAreaPage')),
    ViewSearchCommodity: salesPage(24621, () => import('./GoodsSearchPage')),
  },
  operations: knowledgeOperations,
} satisfies SalesFeature;
