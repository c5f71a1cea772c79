import { useCallback, useEffect, useState } from 'react';
import { FormPage, type FormPageProps } from '#/features/sales/blocks/formRows/FormPage';
import { getText, setText } from '#/platform/storage';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { NoticeAlert } from '../NoticeAlert';
import { afterSalesOperations } from '../operations';
import type { Notice } from '../records';

const { getAfterSaleRule } = callsOf(afterSalesOperations);

interface Props<Value> extends Omit<FormPageProps<Value>, 'action'> {
  /** Names the notice to the service. */
  notice: 'repair' | 'reimbursement';
  /** Where the phone keeps which notices were shown. */
  storageKey: string;
  /** The notice is shown once for each version and variant. */
  variant?: string;
  onOpenNotice: () => void;
}

/** A form with a notice that is shown by itself when it is new, and again on a press. */
export function NoticedForm<Value>(props: Props<Value>) {
  const { notice: type, storageKey, variant, onOpenNotice, ...form } = props;
  const [notice, setNotice] = useState<Notice>();
  const [isOpen, setOpen] = useState(false);

  const load = useCallback(async () => {
    const given = await getAfterSaleRule({ type });
    setNotice(given);
    return given;
  }, [type]);

  useEffect(() => {
    async function showOnce() {
      const { version } = await load();
      const mark = [version, variant].filter(Boolean).join('_');
      const shown = (await getText(storageKey)).split(',');
      if (shown.includes(mark)) return;
      setOpen(true);
      // There are two variants at most.
      await setText(storageKey, [...shown, mark].slice(-2).join(','));
    }
    showOnce().catch(reportFault);
  }, [load, storageKey, variant]);

  const open = async () => {
    onOpenNotice();
    if (!notice) await load();
    setOpen(true);
  };
  // The back key closes it as well: it must not take the form along, which may be filled in by then.
  const close = () => setOpen(false);
  return (
    <>
      <FormPage {...form} action={{ name: '注意事项', onPress: () => open().catch(reportFault) }} />
      {isOpen && (
        <NoticeAlert title="注意事项" text={notice?.contents} seconds={5} onConfirm={close} onBack={close} />
      )}
    </>
  );
}
