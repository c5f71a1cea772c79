import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';

interface Question {
  title: string;
  msg?: string;
  yes: string;
}

/** Asks before each step that a team can't take back. */
export const confirmStep = async ({ yes, ...question }: Question) =>
  (await nativeBridge.alert({
    ...question,
    buttons: [
      { name: yes, key: 'confirm', textColor: colors.blue, backgroundColor: colors.white },
      { name: '再想想', key: 'cancel', textColor: colors.grey, backgroundColor: colors.white },
    ],
  })) === 'confirm';
