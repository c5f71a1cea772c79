import { createRef } from 'react';
import { View } from 'react-native';
import type { SheetHandle } from '#/ui/common/popups/PopupSheetView';
import { KZModal } from '#/ui/sales/KZModal';
import { DateRangePicker } from './DateRangePicker';

/** Asks for a period around the Spring Festival of 2021, as "first,last"; nothing when it is closed. */
export const askPeriod = () =>
  new Promise<string | undefined>(resolve => {
    const ref = createRef<SheetHandle>();
    KZModal.popup({
      ref,
      maskClosable: false,
      header: <View />,
      onMaskClose: () => resolve(undefined),
      content: (
        <DateRangePicker
          minDate="2021-01-01"
          maxDate="2021-03-31"
          defaultStartDate="2021-02-11"
          defaultEndDate="2021-02-17"
          onClose={() => ref.current?.onClose()}
          onConfirm={(start, end) => {
            resolve(`${start},${end}`);
            ref.current?.onClose();
          }}
        />
      ),
    });
  });
