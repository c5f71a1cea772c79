import { FlatPicker as KitFlatPicker } from '../common/pickers';
import { withDefaults } from '../common/theme';

export const FlatPicker = withDefaults(KitFlatPicker, { autoWidth: true });
