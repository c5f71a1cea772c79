import { Fragment } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { hidePhoneNum } from '#/platform/functions';
import { bottomHeight } from '#/platform/screen';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { KZModal } from '#/ui/sales/KZModal';
import { nativeBridge } from './nativeBridge';

/** A number, and who is reached at it. */
export interface Contact {
  phone: string;
  list?: { name?: string; role_name?: string }[];
}

interface Options {
  title?: string;
  data: Contact[];
  onCall?: (contact: Contact) => void;
  /** Android asks before it dials: the answer wasn't yes. */
  onCancel?: () => void;
  /** No number was chosen. */
  onClose?: () => void;
}

const namesOf = ({ list = [] }: Contact, field: 'name' | 'role_name') =>
  list.map(person => person[field] || '未知').join('/') || '未知';

function ContactRow({ contact, onPress }: { contact: Contact; onPress: () => void }) {
  return (
    <TouchableOpacity style={styles.row} onPress={onPress}>
      <Text style={styles.name} numberOfLines={1}>
        {namesOf(contact, 'name')}
      </Text>
      <Text style={styles.role} numberOfLines={1}>
        {namesOf(contact, 'role_name')}
      </Text>
      <Text style={styles.phone}>{hidePhoneNum(contact.phone)}</Text>
    </TouchableOpacity>
  );
}

function ContactList({ data, choose }: { data: Contact[]; choose: (contact?: Contact) => void }) {
  const { height } = useWindowDimensions();
  return (
    <View>
      <ScrollView style={{ maxHeight: height * 0.7 }}>
        {data.map((contact, index) => (
          <Fragment key={`${contact.phone} ${namesOf(contact, 'name')}`}>
            {index > 0 && <View style={styles.line} />}
            <ContactRow contact={contact} onPress={() => choose(contact)} />
          </Fragment>
        ))}
      </ScrollView>
      <View style={styles.gap} />
      <TouchableOpacity style={styles.cancel} onPress={() => choose()}>
        <Text style={styles.cancelText}>取消</Text>
      </TouchableOpacity>
    </View>
  );
}

/** Offers the numbers under which a merchant's people are reached, and dials the pressed one. */
export async function showContactPopup({ title = '联系电话', data, onCall, onCancel, onClose }: Options) {
  if (data.length === 0) return;
  const contact = await KZModal.popup<Contact>({
    title,
    right: <View />,
    content: close => <ContactList data={data} choose={close} />,
  });
  if (!contact) {
    onClose?.();
    return;
  }
  onCall?.(contact);
  if (!(await nativeBridge.callPhone(contact.phone))) onCancel?.();
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 16 },
  name: { flexShrink: 1, fontSize: 16, color: colors.ink },
  role: {
    flexShrink: 1,
    marginHorizontal: 8,
    paddingHorizontal: 4,
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 16,
    color: colors.blue,
    backgroundColor: colors.paleBlue,
  },
  phone: { marginLeft: 'auto', fontSize: 16, color: colors.blue },
  line: { height: 0.5, marginLeft: 16, backgroundColor: colors.line },
  gap: { height: 5, backgroundColor: colors.ground },
  cancel: { height: 50, marginBottom: bottomHeight, alignItems: 'center', justifyContent: 'center' },
  cancelText: { fontSize: 16, color: colors.ink },
});
