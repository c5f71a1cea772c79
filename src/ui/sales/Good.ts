import { Good as KitGood } from '../common/cards/Good';
import { withDefaults } from '../common/theme';

export const Good = withDefaults(KitGood, { tagsBelow: true });
