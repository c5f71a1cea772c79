import { Stepper as BaseStepper } from '#/corvel/Stepper';
import { withTokens } from './theme';

/** The base kit's stepper for pages of this kit. */
export const Stepper = withTokens(BaseStepper);
