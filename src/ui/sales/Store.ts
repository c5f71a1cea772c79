import { withDefaults } from '../common/theme';
import { Store as KitStore } from './cards/Store';

export const Store = withDefaults(KitStore, { plain: true });
