import { useContext, useEffect } from 'react';
import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { CurrentPage } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { visitOperations } from '../../operations';
import { emptyForm } from '../VisitForm';
import { CallSheet } from './CallSheet';
import type { CallReport, PhoneCall } from './PhoneCall';

const { getTelReasonMenu, saveTelVisitRecord } = callsOf(visitOperations);
const getReasons = () => getTelReasonMenu({ is_poi: 0 });

interface Props {
  merchant: MerchantStore;
  /** The page tells it when a call begins. */
  call: PhoneCall;
}

/** Rises over a merchant's page as soon as the salesperson's call to him rings, and makes a visit of it. */
export function PhoneVisitPanel({ merchant, call }: Props) {
  const page = useContext(CurrentPage);

  useEffect(
    () =>
      on('TelState', ({ param }) => {
        const isRecorded = isYes(merchant.visitSettings.telephone_visit_is_on);
        if (param.telState !== 1 || !isRecorded || sessionInfo.app.isManager) return;
        if (page?.isFocused()) call.ring();
      }),
    [merchant, call, page],
  );

  const save = async ({ status, reasons, comment }: CallReport) => {
    const { name, phone } = call.current ?? {};
    // After the phone has ended the app, the page may not know him yet.
    await merchant.fetchInfoOnce();
    const { id } = await saveTelVisitRecord({
      // The service reads a call that got through as it reads a visit on site.
      ...(status === 1 && { ...emptyForm(), visit_reason: reasons, comment }),
      status,
      comp_id: merchant.companyId,
      comp_name: merchant.name,
      visit_person_name: name,
      visit_person_phone: phone,
      duration: call.duration,
    });
    if (isEmpty(id)) return;
    nativeBridge.showToast('提交成功', 'success');
    call.forget();
  };

  return <CallSheet call={call} load={getReasons} onResult={call.end} onSubmit={save} />;
}
