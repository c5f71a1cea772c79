import { Image, StyleSheet, Text, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { withLeftBar } from '#/ui/common/wheels/withLeftBar';
import { List } from '#/ui/sales/List';
import { withShadow } from '#/ui/sales/withShadow';

interface Props {
  info: {
    /** The address of a picture. */
    img?: string;
    time?: string;
    /** Names the colour of the bar. */
    type?: string;
    name?: string;
    state?: string;
    stateDes?: string;
    /** Who has asked for it. */
    applyName?: string;
  };
  onPress?: () => void;
}

const Row = withShadow()(withLeftBar(List.Item));

/** Something that is to be done about a merchant. */
export const StoreDetailTaskItem = ({ info, onPress }: Props) => (
  <View>
    <Row
      barColor={info.type ?? 'important_1'}
      border={false}
      height={100}
      extra={info.time}
      onPress={onPress}
    >
      <View style={styles.task}>
        <Text numberOfLines={1} style={styles.name}>
          {info.name}
        </Text>
        <View style={styles.body}>
          <Image
            source={{ uri: info.img ?? imgUrl('loading/bg_shadow', false) }}
            resizeMode="stretch"
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text style={styles.state}>{info.state}</Text>
            <Text style={styles.name}>{info.stateDes}</Text>
          </View>
        </View>
      </View>
    </Row>
    {info.applyName && (
      <View pointerEvents="none" style={styles.corner}>
        <Text style={styles.person}>{`${info.applyName}发起`}</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  task: { gap: 8 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { fontSize: 12, color: colors.grey },
  corner: { position: 'absolute', top: 6, right: 16 },
  person: { fontSize: 14, color: colors.blue },
  picture: { width: 54, height: 54, borderWidth: 1, borderColor: colors.silver, borderRadius: 4 },
  texts: { flex: 1, gap: 4 },
  state: { fontSize: 14, color: colors.ink },
});
