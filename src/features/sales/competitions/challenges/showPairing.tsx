import { StyleSheet, Text, View } from 'react-native';
import { popupCenter } from '#/ui/common/popups/PopupSimpleView';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BackImg } from '../league/shared/BackImg';
import type { Opponent, Pairing } from './operations';
import { RivalInfo } from './RivalInfo';

const isOwn = ({ self }: Opponent) => Number(self) === 1;

/** Tells whom the user meets in a scene, until he closes it. */
export function showPairing({ list = [], ...texts }: Pairing) {
  const [rival, ...others] = list.filter(party => !isOwn(party));
  return popupCenter({
    maskClosable: false,
    maskStyle: { backgroundColor: 'rgba(0, 0, 0, 0.75)' },
    content: close => (
      <View style={styles.popup}>
        <View style={styles.card}>
          <BackImg icon="icon/s6_match_success" />
          <Text style={styles.season}>
            {texts.season_name}
            <Text style={styles.text}>{`  ${texts.scene_name ?? ''} ${texts.time_str ?? ''}`}</Text>
          </Text>
          <Text style={styles.text}>{texts.desc_str}</Text>
          <View style={styles.parties}>
            <Side name="我方" party={list.find(isOwn)} />
            <StaticIcon icon="icon/pk_vs_new" size={40} style={styles.versus} />
            <Side name="对方" party={rival} />
            {others.map(party => (
              <Side key={party.object_id} party={party} />
            ))}
          </View>
        </View>
        <IconButton label="关闭" icon="icon/new/pop_close" size={32} onPress={() => close()} />
      </View>
    ),
  });
}

const Side = ({ name, party }: { name?: string; party?: Opponent }) =>
  party && (
    <View style={styles.side}>
      {name && <Text style={styles.text}>{name}</Text>}
      <View style={styles.panel}>
        <RivalInfo rival={party} />
      </View>
    </View>
  );

const styles = StyleSheet.create({
  popup: { alignItems: 'center', gap: 20 },
  card: { width: 311, minHeight: 488, gap: 8, padding: 20, borderRadius: 12, overflow: 'hidden' },
  season: { fontSize: 16, fontWeight: 'bold', color: '#FFF3B0' },
  text: { fontSize: 12, fontWeight: 'normal', color: colors.white },
  parties: { flex: 1, justifyContent: 'center', gap: 12 },
  versus: { alignSelf: 'center' },
  side: { gap: 6 },
  panel: { flexDirection: 'row', padding: 12, borderRadius: 8, backgroundColor: colors.white },
});
