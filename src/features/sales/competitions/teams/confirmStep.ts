import { nativeBridge } from '#/shell/sales/nativeBridge';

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
      { name: yes, key: 'confirm', textColor: '#3072F6', backgroundColor: '#FFFFFF' },
      { name: '再想想', key: 'cancel', textColor: '#999999', backgroundColor: '#FFFFFF' },
    ],
  })) === 'confirm';
