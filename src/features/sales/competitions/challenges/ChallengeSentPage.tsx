import { StyleSheet, Text, View } from 'react-native';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { ScenePage, type SceneParams } from './ScenePage';

interface Params extends SceneParams {
  /** Who was challenged. */
  org?: string;
}

/** Tells that a rival has got the user's challenge. */
export default class ChallengeSentPage extends ScenePage<Params> {
  /** A link may have led to the scene's page without naming the league. */
  private readonly leaveScene = () =>
    this.leaveFor(['ViewPKChoseOpponent', { pk_scene_id: this.scene.pk_scene_id }]);

  override render() {
    return (
      <SalesPage white>
        <View style={styles.page}>
          <StaticIcon icon="icon/success" size={64} />
          <Text style={styles.title}>挑战发起成功</Text>
          <Text style={styles.text}>
            <Text style={styles.rival}>{this.getParam('org') || '--'}</Text>
            已收到挑战邀请，请耐心等待对方回应
          </Text>
          <View style={styles.buttons}>
            <Button type="primary" style={styles.button} onPress={this.goBack}>
              完成
            </Button>
            <Button
              type="outlined"
              style={[styles.button, styles.outlined]}
              textStyle={styles.rival}
              onPress={this.leaveScene}
            >
              返回主页
            </Button>
          </View>
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 88, backgroundColor: colors.white },
  title: { marginTop: 16, fontSize: 18, fontWeight: 'bold', color: colors.blue },
  text: { width: 260, marginTop: 12, fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.grey },
  rival: { color: colors.blue },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 32, paddingHorizontal: 24 },
  button: { flex: 1, height: 40 },
  outlined: { borderColor: colors.blue },
});
