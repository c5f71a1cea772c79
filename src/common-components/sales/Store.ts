/*
 * Hands `plain` to the kit's `Store`, short of a caller's own choice.
 */
import { Store as KitStore } from '../cards/Store';
import { withDefaults } from '../theme';

export const Store = withDefaults(KitStore, { plain: true });
