import { Store as KitStore } from '../common/cards/Store';
import { withDefaults } from '../common/theme';

export const Store = withDefaults(KitStore, { plain: true });
