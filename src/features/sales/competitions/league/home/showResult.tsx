import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { setNewText } from '#/platform/storage';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { popupCenter } from '#/ui/common/popups/PopupSimpleView';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { BackImg } from '../shared/BackImg';
import type { LeagueHome } from '../shared/records';

/** Where the phone keeps the scene whose result was told last. */
const TOLD = 'PKALERT_SHOW';

const pictures: Record<string, string | undefined> = {
  1: 'icon/s6_pk_success',
  2: 'icon/s6_pk_failure',
};

/** Tells once how the user's last contest ended, and leads to its record. */
export async function showResult(home: LeagueHome, openScene: (scene: Id | undefined) => void) {
  const { has_last, last_pk_status = '', last_pk_scene_id, last_pk_label } = home;
  const picture = pictures[last_pk_status];
  if (Number(has_last) !== 1 || !picture || !(await setNewText(TOLD, String(last_pk_scene_id)))) return;
  const isWanted = await popupCenter<boolean>({
    maskClosable: false,
    content: close => (
      <View style={styles.card}>
        <BackImg icon={picture} />
        <Text style={styles.title}>{last_pk_label}</Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={14} onPress={() => close(true)}>
          <Text style={styles.link}>查看我的战绩</Text>
        </TouchableOpacity>
      </View>
    ),
  });
  if (isWanted) openScene(last_pk_scene_id);
}

const styles = StyleSheet.create({
  card: {
    width: DEVICE_WIDTH,
    height: 513,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 140,
    paddingBottom: 50,
  },
  title: { fontSize: 24, fontWeight: 'bold', textAlign: 'center', color: colors.white },
  link: { fontSize: 14, color: colors.white },
});
