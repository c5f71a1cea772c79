import { withDefaults } from '../common/theme';
import { DropMsg as KitDropMsg } from './cards/DropMsg';

export const DropMsg = withDefaults(KitDropMsg, { showTime: false });
