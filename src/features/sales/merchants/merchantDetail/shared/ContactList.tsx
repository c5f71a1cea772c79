import { StyleSheet, Text, View } from 'react-native';
import { hidePhoneNum } from '#/platform/functions';
import { removeGap } from '#/shell/common/text';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Contact {
  name?: string;
  phone?: string;
}

interface Props {
  contacts: readonly Contact[];
  /** Calls them unless the page does something else. */
  onPressContact?: (contact: Contact) => void;
}

const call = ({ phone }: Contact) => nativeBridge.callPhone(phone);

/** People who can be called, without showing their numbers in full. */
export const ContactList = ({ contacts, onPressContact = call }: Props) =>
  contacts.length > 0 && (
    <View style={styles.list}>
      {contacts.map(contact => (
        <View key={`${contact.name} ${contact.phone}`} style={styles.row}>
          <StaticIcon icon="icon/new/icon_people" size={14} />
          <View style={styles.texts}>
            <Text style={styles.name}>{contact.name}</Text>
            <Text style={styles.phone}>{hidePhoneNum(removeGap(String(contact.phone ?? '')))}</Text>
          </View>
          <View style={styles.line} />
          <IconButton
            label="打电话"
            icon="icon/new/icon_tel"
            size={17}
            onPress={() => onPressContact(contact)}
          />
        </View>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: 4, marginLeft: 8 },
  name: { fontSize: 14, color: colors.ink },
  phone: { fontSize: 12, color: colors.grey },
  line: { width: StyleSheet.hairlineWidth, height: 20, marginHorizontal: 16, backgroundColor: colors.silver },
});
