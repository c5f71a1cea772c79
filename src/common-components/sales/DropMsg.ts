/*
 * Draws the kit's drop message with `showTime` false unless a caller sets it.
 */
import { DropMsg as KitDropMsg } from '../cards/DropMsg';
import { withDefaults } from '../theme';

export const DropMsg = withDefaults(KitDropMsg, { showTime: false });
