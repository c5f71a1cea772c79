/*
 * Draws rows of pressable areas, each an icon with text, that start a phone call or open a map
 * through salesServices. ContactAddress holds the logic for two layouts, a small one with a single
 * line and a full one with two lines in each area. SearchAddress is the same component with
 * highlighting switched on, and DeliverAddress builds its row directly from Area and Line with two
 * phone calls.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { hidePhoneNum, isEmpty } from '#/platform/functions';
import { TouchableOpacity } from '#/ui/common/primitives';
import { RichText } from '#/ui/sales/RichText';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { salesServices } from '#/ui/sales/services';
import { colors } from '../../../common/theme/colors';
import type { MerchantListInfo, StoreLocation } from './records';

interface ContactAddressProps {
  info: MerchantListInfo;
  /**
   * Its distance has to be put in by the caller, as StoreListCard does, because the location
   * inside a merchant's record has none.
   */
  location?: StoreLocation;
  /** Everything in one line. */
  isSimple?: boolean;
  /**
   * Leaves out the whole first area, the person's name included, and the address then fills the
   * row.
   */
  hideCallPhone?: boolean;
  /** Draws what matches a search in green. */
  highlighted?: boolean;
  /** Runs before the call begins. */
  telPhone?: () => void;
}

interface AreaProps {
  icon: string;
  /** Of the row. */
  share?: number;
  onPress: () => void;
  children: ReactNode;
}

/** A line of text is too low for a thumb. */
const aroundLine = { top: 12, bottom: 12 };

/**
 * The shares divide what the gap leaves of the row: 1 and 1.5 give the phone two fifths and the
 * address three fifths.
 */
const Area = ({ icon, share = 1, onPress, children }: AreaProps) => (
  <TouchableOpacity hitSlop={aroundLine} style={[styles.area, { flex: share }]} onPress={onPress}>
    <StaticIcon icon={icon} />
    <View style={styles.texts}>{children}</View>
  </TouchableOpacity>
);

/**
 * Text that is too long is cut, so a long address can't make the row higher.
 */
const Line = ({ strong, children }: { strong?: boolean; children: ReactNode }) => (
  <Text style={strong ? styles.strong : styles.light} numberOfLines={1}>
    {children}
  </Text>
);

/** Whom to call and where to go. */
export const ContactAddress = observer((props: ContactAddressProps) => {
  // In the full layout highlighted changes only the person's name. The small one also marks the
  // address, but only if highlight_address holds a "<span>"; otherwise the plain address is shown.
  const { info, location = {}, isSimple = false, hideCallPhone, highlighted, telPhone } = props;
  // The defaults keep a missing value from being printed as "undefined" or passed on as such to
  // the map. They stand in for undefined only, not for null.
  const { phone, address = '', highlight_address = '' } = info;
  const { lat = '', lon = '', distance = '' } = location;
  // telPhone isn't waited for, so work it leaves running doesn't delay the call. If it throws, the
  // call isn't made.
  const call = () => {
    telPhone?.();
    salesServices().callPhone(phone);
  };
  return (
    <View style={styles.row}>
      {!hideCallPhone && (
        <Area icon={isSimple ? 'icon/icon_phone_small' : 'icon/icon_phone'} onPress={call}>
          {highlighted ? (
            <RichText
              html={info.highlight_person_name}
              styles={found}
              style={styles.light}
              numberOfLines={1}
            />
          ) : (
            <Line strong={!isSimple}>{info.person_name}</Line>
          )}
          {!isSimple && <Line>{hidePhoneNum(phone)}</Line>}
        </Area>
      )}
      <Area
        icon={isSimple ? 'icon/icon_address_small' : 'icon/icon_addross'}
        share={isSimple ? 1 : 1.5}
        onPress={() => salesServices().callMap(String(lat), String(lon), address)}
      >
        {isSimple ? (
          <Text style={styles.light} numberOfLines={1}>
            {`${distance} `}
            {highlighted && highlight_address.includes('<span>') ? (
              <RichText html={highlight_address} styles={found} />
            ) : (
              address
            )}
          </Text>
        ) : (
          <>
            <Line strong>{address}</Line>
            {!isEmpty(distance) && <Line>{distance}</Line>}
          </>
        )}
      </Area>
    </View>
  );
});

/**
 * Keyed by element name for RichText: what stands in a span turns green.
 */
const found = { span: { color: colors.green } };

/** The same for a merchant that a search has found. */
export const SearchAddress = (props: ContactAddressProps) => <ContactAddress {...props} highlighted />;

/** The driver and the owner of a merchant, to be called. */
export const DeliverAddress = ({ info }: { info: MerchantListInfo }) => (
  <View style={styles.row}>
    <Area icon="icon/icon_driver_small" onPress={() => salesServices().callPhone(info.driver_phone)}>
      <Line>{info.driver_name}</Line>
    </Area>
    <Area icon="icon/icon_phone_small" onPress={() => salesServices().callPhone(info.phone)}>
      <Line>{info.person_name}</Line>
    </Area>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingVertical: 10 },
  area: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, rowGap: 4, marginLeft: 6 },
  light: { fontSize: 12, color: colors.grey },
  strong: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
});
