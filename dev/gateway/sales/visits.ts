import type { Handlers, SampleRun } from '../sample';
import { figureAnswers } from './visits/figures';
import { formAnswers } from './visits/forms';
import { planAnswers } from './visits/plans';
import { storedVisitAnswers } from './visits/stored';

export default (run: SampleRun): Handlers => ({
  ...formAnswers(run),
  ...storedVisitAnswers(run),
  ...planAnswers(run),
  ...figureAnswers(run),
});

export const sampleParams = {
  ViewVisitHome: { companyId: 800100 },
  ViewInterviewedHomeList: { companyId: 800100, type: 0 },
};
