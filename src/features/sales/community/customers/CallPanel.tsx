import { useContext, useEffect } from 'react';
import { CallSheet } from '#/features/sales/fieldWork/visits/shared/phone/CallSheet';
import type { CallReport, PhoneCall } from '#/features/sales/fieldWork/visits/shared/phone/PhoneCall';
import { on } from '#/platform/events';
import { CurrentPage } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { dayKey } from '#/ui/common/calendar/dates';
import { customerOperations } from './operations';
import type { Customer } from './records';

const { getClueTelReasonMenu, saveKPTelVisitRecord } = callsOf(customerOperations);

interface Props {
  customer: Customer;
  /** The page tells it when a call begins. */
  call: PhoneCall;
  onSaved: () => void;
}

/** Rises over the page as soon as the salesperson's call rings, and makes a visit of it. */
export function CallPanel({ customer, call, onSaved }: Props) {
  const page = useContext(CurrentPage);

  useEffect(
    () =>
      on('TelState', ({ param: { telState } }) => {
        if (telState !== 1) call.end();
        // How long the phone has asked before it dialled doesn't count.
        else if (page?.isFocused()) call.ring(Date.now());
      }),
    [call, page],
  );

  const save = async ({ status, reasons, comment }: CallReport) => {
    // Who says that nobody answers may do so while it still rings.
    call.end();
    await saveKPTelVisitRecord({
      kp_id: customer.id,
      visit_person_name: customer.person_name,
      visit_person_phone: customer.phone,
      date_key: dayKey(),
      status,
      duration: call.duration,
      ...(status === 1 && { visit_reason: reasons, visit_content: comment }),
    });
    nativeBridge.showToast('提交成功', 'success');
    call.forget();
    onSaved();
  };

  return <CallSheet call={call} load={getClueTelReasonMenu} onSubmit={save} />;
}
