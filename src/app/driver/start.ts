import { registerEntry } from '#/platform/router';
import { DriverRoot } from './DriverRoot';

registerEntry('DRIVER', () => DriverRoot);
