import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { challengeOperations } from './operations';

export const challengesFeature = {
  routes: {
    ViewPKChoseScene: salesPage(24720, () => import('./ScenesPage')),
    ViewPKChoseOpponent: salesPage(24721, () => import('./SceneHomePage')),
    ViewPKChallenge: salesPage(24722, () => import('./RivalsPage')),
    ViewPKChalleageSuccess: salesPage(24723, () => import('./ChallengeSentPage')),
    ViewPKChallengeMsg: salesPage(24724, () => import('./ChallengesPage')),
  },
  operations: challengeOperations,
} satisfies SalesFeature;
