/*
 * Binds the common FlatPicker to a default autoWidth of true.
 */
import { FlatPicker as KitFlatPicker } from '../common/pickers/FlatPicker';
import { withDefaults } from '../common/theme/withDefaults';

export const FlatPicker = withDefaults(KitFlatPicker, { autoWidth: true });
