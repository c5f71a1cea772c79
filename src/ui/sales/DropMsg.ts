import { withDefaults } from '../common/theme/withDefaults';
import { DropMsg as KitDropMsg } from './cards/DropMsg';

export const DropMsg = withDefaults(KitDropMsg, { showTime: false });
