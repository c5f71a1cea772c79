import { View } from 'react-native';
import { KZModal } from '#/ui/sales/KZModal';
import { DateRangePicker } from './DateRangePicker';

/** Asks for a period around the Spring Festival of 2021, as "first,last"; nothing when it is closed. */
export const askPeriod = () =>
  KZModal.popup<string>({
    maskClosable: false,
    header: <View />,
    content: close => (
      <DateRangePicker
        minDate="2021-01-01"
        maxDate="2021-03-31"
        defaultStartDate="2021-02-11"
        defaultEndDate="2021-02-17"
        onClose={() => close()}
        onConfirm={(start, end) => close(`${start},${end}`)}
      />
    ),
  });
