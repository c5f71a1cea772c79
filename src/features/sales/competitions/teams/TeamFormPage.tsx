import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { ScrollView, TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { LeaguePage } from '../league/shared/LeaguePage';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { TeamDetail } from '../league/shared/records';
import { confirmStep } from './confirmStep';
import { teamOperations } from './operations';
import { showTeam } from './showTeam';

const { createTeam, updateTeam } = callsOf(teamOperations);

const NAME_LENGTH = 8;
const SLOGAN_LENGTH = 15;

/** The first characters of a text. A smiley is one of them, and stays whole. */
const startOf = (text: string, length: number) => [...text].slice(0, length).join('');

const editing = {
  title: '编辑团队信息',
  button: '保存',
  question: { title: '确定修改队伍名称？', msg: '本赛季结束前不可再次修改', yes: '确定修改' },
};
const creating = {
  title: '创建团队',
  button: '立即创建',
  question: {
    title: '确定作为队长加入团队？',
    msg: '本场比赛结束前，不能解散或退出团队',
    yes: '立即创建',
  },
};

interface Params extends Partial<OfLeague> {
  /** The captain's place that a new team takes. */
  team_key?: string;
  /** A team that there is already. */
  info?: TeamDetail;
  /** Whether that team still has to get its name, as a new one does. */
  fake?: unknown;
}

interface State {
  name: string;
  slogan: string;
  /** The service has both. */
  isStored: boolean;
}

/** Where a captain creates a team, or gives it another name. */
export default class TeamFormPage extends PageBase<Params, State> {
  private readonly league = leagueOf(this.params);
  private readonly team = this.params?.info;
  private readonly isEditing = this.team !== undefined && !this.params?.fake;
  private readonly texts = this.isEditing ? editing : creating;
  private readonly hasChanges = Number(this.team?.name_update_count) < Number(this.team?.name_update_max);

  override state: State = {
    name: this.team?.team_name ?? '',
    slogan: this.team?.team_desc ?? '',
    isStored: false,
  };

  override componentDidMount() {
    this.keepState(`team ${this.team?.team_id ?? ''} of ${this.league.event_name_en}`, 'name', 'slogan');
  }

  private readonly cut = () => {
    const { name, slogan } = this.state;
    const short = { name: startOf(name, NAME_LENGTH), slogan: startOf(slogan, SLOGAN_LENGTH) };
    this.setState(short);
    return { team_name: short.name, team_desc: short.slogan };
  };

  private readonly submit = submitOnce(async () => {
    // The press may come before the field has lost the keyboard.
    const names = this.cut();
    if (!(await confirmStep(this.texts.question))) return;
    if (this.team) {
      const { msg = '' } = await updateTeam({ ...this.league, ...names, team_id: this.team.team_id });
      this.setState({ isStored: true });
      await nativeBridge.showToast(this.isEditing ? msg : '创建成功', 'success');
      this.finishPage();
    } else {
      const team_key = this.getParam('team_key') ?? '';
      const { msg = '' } = await createTeam({ ...this.league, ...names, team_key });
      this.setState({ isStored: true });
      await nativeBridge.showToast(msg, 'success');
      showTeam(this.props.navigation, this.league);
    }
  });

  override render() {
    const { name, slogan, isStored } = this.state;
    const { team_name = '', team_desc = '' } = this.team ?? {};
    const editable = !this.isEditing || this.hasChanges;
    const look = [styles.field, !editable && styles.fixed];
    const field = {
      multiline: true,
      submitBehavior: 'blurAndSubmit',
      editable,
      onBlur: this.cut,
    } as const;
    return (
      <LeaguePage
        title={this.texts.title}
        hasInput={!isStored && (name !== team_name || slogan !== team_desc)}
      >
        <ScrollView contentContainerStyle={styles.form}>
          <Text style={styles.heading}>填写团队信息</Text>
          <View style={styles.label}>
            <Text style={styles.name}>队伍名称</Text>
            {this.isEditing && (
              <Text style={styles.limit}>{this.hasChanges ? '只能修改一次，请谨慎' : '不可修改'}</Text>
            )}
          </View>
          <TextInput
            {...field}
            value={name}
            placeholder={`请输入不超过${NAME_LENGTH}字符`}
            style={look}
            onChangeText={text => this.setState({ name: text })}
          />
          <Text style={[styles.label, styles.name]}>队伍宣言</Text>
          <TextInput
            {...field}
            value={slogan}
            placeholder={`请输入不超过${SLOGAN_LENGTH}字符`}
            style={[look, styles.slogan]}
            onChangeText={text => this.setState({ slogan: text })}
          />
          <Button
            type="primary"
            disabled={isEmpty(name) || isEmpty(slogan)}
            style={styles.button}
            onPress={this.submit}
          >
            {this.texts.button}
          </Button>
          <Text style={styles.tip}>本场结束前，创建的团队不能解散及退出</Text>
        </ScrollView>
      </LeaguePage>
    );
  }
}

const styles = StyleSheet.create({
  form: { padding: 16 },
  heading: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  label: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20, marginBottom: 8 },
  name: { fontSize: 14, color: colors.white },
  limit: { fontSize: 12, color: '#FFDF55' },
  field: {
    minHeight: 44,
    padding: 12,
    borderRadius: 4,
    fontSize: 14,
    color: colors.ink,
    backgroundColor: colors.white,
  },
  fixed: { opacity: 0.6 },
  slogan: { height: 92 },
  button: { height: 46, marginTop: 32, borderRadius: 23 },
  tip: { marginTop: 12, fontSize: 12, textAlign: 'center', color: 'rgba(255, 255, 255, 0.6)' },
});
