import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const KnowledgeRoute = {
  ViewKnowledgeByCategory: UnbuiltPage,
  ViewKnowledgeHome: UnbuiltPage,
};

export const knowLedgeStores = { knowLedgeStore: {} };

export const knowLedgeActions = {
  knowLedgeAction: callsOf(operations, 'Promise'),
};

export const knowledgeFeature = {
  routes: KnowledgeRoute,
  stores: knowLedgeStores,
  actions: knowLedgeActions,
  operations,
} satisfies DriverFeature;
