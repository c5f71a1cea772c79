import { nativeBridge } from '#/shell/sales/nativeBridge';

/** How the user stands to rules: he is to be asked, has read them, or didn't want to. */
export const rules = { ASK: 1, READ: 2, DECLINED: 3 };

/** Asks whether the user wants to read rules that are new to him; nothing when he leaves that open. */
export async function offerRules(text: string | undefined) {
  const key = await nativeBridge.alert({
    title: '温馨提示',
    msg: text,
    buttons: [
      { name: '查看', key: 'confirm' },
      { name: '取消', key: 'cancel' },
    ],
  });
  return key && (key === 'confirm' ? rules.READ : rules.DECLINED);
}
