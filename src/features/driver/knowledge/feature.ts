import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const knowledgeFeature = {
  routes: {
    ViewKnowledgeByCategory: lazyPage(() => import('./KnowledgeByCategoryPage')),
    ViewKnowledgeHome: lazyPage(() => import('./KnowledgeHomePage')),
  },
  operations,
} satisfies DriverFeature;
