import { KZModal } from '#/common-components/KZModal';

interface Reason {
  label: string;
  value: string | number;
}

/** Lets the driver choose one of the reasons. Whoever closes the wheel has chosen none. */
export function chooseReason(title: string, reasons: Reason[]) {
  return new Promise<Reason | undefined>(resolve => {
    KZModal.popupPicker<Reason['value']>({
      title,
      cols: 1,
      data: reasons,
      onOk: (_, [reason]) => resolve(reason),
      onDismiss: () => resolve(undefined),
    });
  });
}
