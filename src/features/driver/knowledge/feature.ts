import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const KnowledgeRoute = {
  ViewKnowledgeByCategory: lazyPage(() => import('./KnowledgeByCategoryPage')),
  ViewKnowledgeHome: lazyPage(() => import('./KnowledgeHomePage')),
};

export const knowLedgeStores = { knowLedgeStore: {} };

export const knowLedgeActions = {
  knowLedgeAction: callsOf(operations, 'Promise'),
};

export type KnowLedgeActions = typeof knowLedgeActions;

export const knowledgeFeature = {
  routes: KnowledgeRoute,
  stores: knowLedgeStores,
  actions: knowLedgeActions,
  operations,
} satisfies DriverFeature;
