import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { challengeOperations } from './operations';

export const challengesFeature = {
  routes: {
    ViewPKChoseScene: salesRoute(24720, () => import('./ScenesPage')),
    ViewPKChoseOpponent: salesRoute(24721, () => import('./SceneHomePage')),
    ViewPKChallenge: salesRoute(24722, () => import('./RivalsPage')),
    ViewPKChalleageSuccess: salesRoute(24723, () => import('./ChallengeSentPage')),
    ViewPKChallengeMsg: salesRoute(24724, () => import('./ChallengesPage')),
  },
  operations: challengeOperations,
} satisfies SalesFeature;
