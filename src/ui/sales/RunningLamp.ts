/*
 * Wraps the common `RunningLamp` with `fullWidth: false` as its default.
 */
import { RunningLamp as KitRunningLamp } from '../common/RunningLamp';
import { withDefaults } from '../common/theme/withDefaults';

export const RunningLamp = withDefaults(KitRunningLamp, { fullWidth: false });
