import { createKeptForms } from '../common/keptForms';
import { sessionInfo } from './session';

export const { keptForm } = createKeptForms('keptDriverForms', () => sessionInfo.userInfo?.userNo ?? '');
