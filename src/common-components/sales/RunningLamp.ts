/*
 * Runs the kit's lamp with `fullWidth` false where a caller leaves it out.
 */
import { RunningLamp as KitRunningLamp } from '../RunningLamp';
import { withDefaults } from '../theme';

export const RunningLamp = withDefaults(KitRunningLamp, { fullWidth: false });
