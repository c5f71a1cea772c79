import { createKeptForms } from '../common/keptForms';
import { whoWorks } from './session';

export const { keptForm, forgetForms } = createKeptForms('keptForms', whoWorks);
