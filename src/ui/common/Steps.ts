import { Step as BaseStep } from '#/ui/base/Steps/Step';
import { Steps as BaseSteps } from '#/ui/base/Steps/Steps';
import { withTokens } from './theme/withTokens';

/** The base kit's steps for pages of this kit. */
export const Steps = withTokens(BaseSteps);
export const Step = Object.assign(withTokens(BaseStep), { isStep: BaseStep.isStep });
