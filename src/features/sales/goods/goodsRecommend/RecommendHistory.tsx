import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StoredPicture } from '#/ui/sales/StoredPicture';

interface HeaderProps {
  name?: string;
  recommendedAt: string;
  /** When the merchant has looked at it last. */
  seenAt?: string;
}

/** To whom and when goods were recommended. It stands on a coloured ground. */
export const TimeLineHeader = ({ name, recommendedAt, seenAt = '-' }: HeaderProps) => (
  <View style={styles.header}>
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.time}>{`推荐时间：${recommendedAt}`}</Text>
    <Text style={styles.time}>{`商户最近浏览：${seenAt}`}</Text>
  </View>
);

interface ItemProps {
  date: string;
  /** The names of the goods' pictures. */
  pictures: readonly (string | undefined)[];
  /** Tells when the merchant has looked at them, which he may not have done yet. */
  onLook?: () => void;
}

/** The goods that were recommended to a merchant on a day. */
export const HistoryItem = ({ date, pictures, onLook }: ItemProps) => (
  <View style={styles.day}>
    <Text style={styles.date}>{date}</Text>
    <View style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
        {pictures.map((picture, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two goods may share a picture
          <StoredPicture key={place} name={picture} size={72} />
        ))}
      </ScrollView>
      {onLook && (
        <Button
          type="primary"
          height={28}
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={onLook}
        >
          商家已查看
        </Button>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: {
    height: 106,
    justifyContent: 'space-evenly',
    paddingHorizontal: 16,
    backgroundColor: colors.blue,
  },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.white },
  time: { fontSize: 12, color: colors.white },
  day: { gap: 8, padding: 16, backgroundColor: colors.white },
  date: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pictures: { gap: 8 },
  button: { width: 82 },
  buttonText: { fontSize: 12 },
});
