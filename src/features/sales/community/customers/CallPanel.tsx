import { useEffect, useRef, useState } from 'react';
import { type CallReport, CallSheet } from '#/features/sales/fieldWork/visits/shared/phone/CallSheet';
import { on } from '#/platform/events';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { dayKey } from '#/ui/common/calendar/dates';
import { customerOperations } from './operations';
import type { Customer } from './records';

const { getClueTelReasonMenu, saveKPTelVisitRecord } = callsOf(customerOperations);

interface Props {
  customer: Customer;
  /** Whether the user has called from this page. */
  isCalled: boolean;
  onClose: () => void;
  onSaved: () => void;
}

/** Rises over the page as soon as the salesperson's call rings, and makes a visit of it. */
export function CallPanel({ customer, isCalled, onClose, onSaved }: Props) {
  const [isRinging, setRinging] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const call = useRef({ start: 0, end: 0 }).current;

  useEffect(
    () =>
      on('TelState', ({ param: { telState } }) => {
        if (telState === 1) Object.assign(call, { start: Date.now(), end: 0 });
        else call.end ||= Date.now();
        setRinging(telState === 1);
      }),
    [call],
  );
  useEffect(() => {
    if (isCalled && isRinging) setOpen(true);
  }, [isCalled, isRinging]);

  const close = () => {
    setOpen(false);
    onClose();
  };
  const save = async ({ status, reasons, comment }: CallReport) => {
    // Who says that nobody answers may do so while it still rings.
    call.end ||= Date.now();
    await saveKPTelVisitRecord({
      kp_id: customer.id,
      visit_person_name: customer.person_name,
      visit_person_phone: customer.phone,
      date_key: dayKey(),
      status,
      duration: (call.end - call.start) / 1000,
      ...(status === 1 && { visit_reason: reasons, visit_content: comment }),
    });
    nativeBridge.showToast('提交成功', 'success');
    close();
    onSaved();
  };

  return <CallSheet visible={isOpen} load={getClueTelReasonMenu} onSubmit={save} onClose={close} />;
}
