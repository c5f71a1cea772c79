/*
 * Gives the kit's flat picker `autoWidth`, which a caller's own value overrides.
 */
import { FlatPicker as KitFlatPicker } from '../pickers';
import { withDefaults } from '../theme';

export const FlatPicker = withDefaults(KitFlatPicker, { autoWidth: true });
