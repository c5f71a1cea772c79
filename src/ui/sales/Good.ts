/*
 * Binds the common Good card to a default of tagsBelow.
 */
import { Good as KitGood } from '../common/cards/Good/Good';
import { withDefaults } from '../common/theme/withDefaults';

export const Good = withDefaults(KitGood, { tagsBelow: true });
