import { DropMsg as KitDropMsg } from '../common/cards/DropMsg';
import { withDefaults } from '../common/theme';

export const DropMsg = withDefaults(KitDropMsg, { showTime: false });
