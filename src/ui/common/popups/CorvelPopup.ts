import { Popup } from '#/ui/base/popup/Popup';
import { withTokens } from '../theme/withTokens';

/** The base kit's popup for pages of this kit. */
export const CorvelPopup = withTokens(Popup);
