/*
 * Wraps the `Store` of the cards folder with `plain: true` as its default.
 */
import { withDefaults } from '../common/theme/withDefaults';
import { Store as KitStore } from './cards/Store/Store';

export const Store = withDefaults(KitStore, { plain: true });
