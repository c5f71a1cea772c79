import type { ReactNode } from 'react';
import { useBackHandler } from '#/platform/useBackHandler';
import { DEVICE_HEIGHT } from '../layout/measures';
import { popup } from '../popups/PopupSheetView';
import { popupCenter } from '../popups/PopupSimpleView';
import { View } from '../primitives';
import { mergeStyles } from '../theme/mergeStyles';
import { AnswerSheetContent, type AnswerSheetContentProps } from './AnswerSheetContent';
import { defaultStyle } from './styles';

export interface AnswerSheetOptions extends Omit<AnswerSheetContentProps, 'displayForm' | 'onClose'> {
  popupType: 'center' | 'bottom';
  /** A press beside the sheet closes it. */
  maskClosable?: boolean;
  /** The back key doesn't close the sheet either. */
  isRequired?: boolean;
  /** Takes the place of the questionnaire. */
  content?: ReactNode;
}

/** In the middle of the screen no room is needed for the phone's own bar. */
const centred = { contentViewStyle: { paddingBottom: 16 }, noTitleContentViewStyle: { paddingBottom: 16 } };

/** Lies above the sheet, so that the back key comes to it first. */
function KeptOpen() {
  useBackHandler(() => true);
  return null;
}

/** Opens a questionnaire over the page, until it is closed. */
export async function popUpAnswerSheet({
  popupType,
  maskClosable = false,
  isRequired = false,
  content,
  maxContentHeight = DEVICE_HEIGHT / 3,
  styles,
  ...rest
}: AnswerSheetOptions) {
  const sheet = {
    maskClosable,
    content: (close: () => void) => (
      <>
        {isRequired && <KeptOpen />}
        {content ?? (
          <AnswerSheetContent
            {...rest}
            styles={popupType === 'center' ? mergeStyles(centred, styles) : styles}
            displayForm="dialog"
            maxContentHeight={maxContentHeight}
            onClose={() => close()}
          />
        )}
      </>
    ),
  };
  if (popupType === 'bottom') await popup({ ...sheet, header: <View /> });
  else if (popupType === 'center')
    await popupCenter({
      ...sheet,
      animationType: 'fade',
      style: { marginHorizontal: 24, borderRadius: 8, overflow: 'hidden' },
      styles: { modal: [defaultStyle.modal, styles?.modal] },
    });
}
