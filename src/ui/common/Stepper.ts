import { Stepper as BaseStepper } from '#/ui/base/Stepper';
import { withTokens } from './theme/withTokens';

export { standingNumber } from '#/ui/base/core/useStepper';

/** The base kit's stepper for pages of this kit. */
export const Stepper = withTokens(BaseStepper);
