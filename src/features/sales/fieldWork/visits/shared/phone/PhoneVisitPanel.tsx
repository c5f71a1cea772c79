import { observer } from 'mobx-react';
import { useContext, useEffect, useState } from 'react';
import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { on } from '#/platform/events';
import { CurrentPage } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { visitOperations } from '../../operations';
import type { PhoneVisit } from '../PhoneVisit';
import { type CallReport, CallSheet } from './CallSheet';

const { getTelReasonMenu } = callsOf(visitOperations);
const getReasons = () => getTelReasonMenu({ is_poi: 0 });

interface Props {
  merchant: MerchantStore;
  /** The page tells it when a call begins. */
  visit: PhoneVisit;
}

/** Rises over a merchant's page as soon as the salesperson's call to him rings, and makes a visit of it. */
export const PhoneVisitPanel = observer(({ merchant, visit }: Props) => {
  const page = useContext(CurrentPage);
  const [isOpen, setOpen] = useState(false);

  useEffect(
    () =>
      on('TelState', ({ param }) => {
        const isRecorded = isYes(merchant.visitSettings.telephone_visit_is_on);
        if (param.telState !== 1 || !visit.callee || !isRecorded || sessionInfo.app.isManager) return;
        // The merchant's page may be open once more below.
        if (page?.isFocused()) setOpen(true);
      }),
    [merchant, visit, page],
  );

  const close = () => {
    setOpen(false);
    visit.forget();
  };
  const save = async ({ status, reasons, comment }: CallReport) => {
    const { name, phone } = visit.callee ?? {};
    const isStored = await visit.saveTelVisitRecord({
      status,
      comp_name: merchant.name,
      visit_person_name: name,
      visit_person_phone: phone,
      ...(status === 1 && { visit_reason: reasons, comment }),
    });
    if (!isStored) return;
    nativeBridge.showToast('提交成功', 'success');
    close();
  };

  return (
    <CallSheet
      visible={isOpen}
      load={getReasons}
      onResult={visit.setTelEndTime}
      onSubmit={save}
      onClose={close}
    />
  );
});
