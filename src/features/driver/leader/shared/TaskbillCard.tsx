import { isEmpty } from '#/platform/functions';
import type { MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { DistributionCard } from '#/ui/common/cards/DistributionCard';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';

/** What the page with a task bill's merchants is opened with. */
export interface MerchantsParams {
  taskbillNo?: string;
  driverName?: string;
  completeNum: number;
  noCompleteNum: number;
}

interface TaskbillCardProps {
  data: MonitorTaskbillCard;
  /** Without it the driver's name is no link. */
  onTitlePress?: (merchants: MerchantsParams) => void;
  onButtonPress: (button: ServerButton) => void;
}

interface MerchantAddressItemProps {
  merchantData: Pick<NonNullable<MonitorTaskbillCard['header_info']>, 'merchantName' | 'merchantAddress'>;
}

/** Where the driver has to go next. */
const MerchantAddressItem = ({ merchantData }: MerchantAddressItemProps) => (
  <View style={styles.merchant}>
    <Text style={styles.merchantName}>{merchantData.merchantName}</Text>
    <Text style={styles.address}>{merchantData.merchantAddress}</Text>
  </View>
);

/** One driver's task bill: how far he has come, where he goes next, and what can be done. */
export function TaskbillCard({ data, onTitlePress, onButtonPress }: TaskbillCardProps) {
  const { header_info = {}, quota, op_info } = data;
  const { driverName, batchName, taskbillNo, stationRegionName, merchantName, merchantAddress } = header_info;
  const { completeCustomerNum: completeNum = 0, noCompleteCustomerNum: noCompleteNum = 0 } = header_info;
  return (
    <DistributionCard
      basicInfo={{ title: driverName, arrow: onTitlePress !== undefined }}
      assistInfo={[batchName, taskbillNo, stationRegionName].filter(text => text !== undefined)}
      quotasInfo={{ columns: 2, data: (quota?.data ?? []).map(quota => ({ quota })) }}
      bottomSlot={
        !isEmpty(merchantAddress) && <MerchantAddressItem merchantData={{ merchantName, merchantAddress }} />
      }
      buttonInfo={op_info?.data && { showType: op_info.type ?? 'normal', data: op_info.data }}
      onTitlePress={() => onTitlePress?.({ taskbillNo, driverName, completeNum, noCompleteNum })}
      onButtonPress={onButtonPress}
    />
  );
}

const styles = CStyleSheet.create({
  merchant: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 8,
    borderRadius: 4,
    backgroundColor: '$page_bg_color',
  },
  merchantName: { fontSize: '$font_size_sm', color: '$text_color' },
  address: { marginTop: 4, fontSize: '$font_size_hint', color: '$text_color_secondary' },
});
