/*
 * Passes `tagsBelow` to the kit's `Good` unless a caller gives a value.
 */
import { Good as KitGood } from '../cards/Good';
import { withDefaults } from '../theme';

export const Good = withDefaults(KitGood, { tagsBelow: true });
