import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { fromJson } from '#/platform/functions';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { askToDelete } from '../salesperson/deleteClue';
import { type ClueRecord, isReviewed } from '../shared/records';
import { clueDraft, type FilledClue, filledWith, type Typed, typedOf } from './draft';
import { LeaderForm } from './LeaderForm';
import { PlaceForm } from './PlaceForm';
import { areaOf, isFilled } from './records';
import { saveLeader, savePlace } from './saveClue';

interface Params {
  itemInfo?: ClueRecord | string;
}

interface State extends FilledClue {
  hasPlace: boolean;
  hasLeader: boolean;
}

const stateOf = (clue: ClueRecord, typed?: Typed): State => ({
  ...filledWith(clue, typed),
  hasPlace: Boolean(clue.poi_id) || Boolean(typed?.place),
  hasLeader: Boolean(clue.kp_id) || Boolean(typed?.leader),
});

/** Adds or changes a clue: where a community could open, who could lead it, or both. */
export default class ClueFormPage extends PageBase<Params, State> {
  override state: State = stateOf(fromJson<ClueRecord>(this.getParam('itemInfo')) ?? {});

  private readonly draft = clueDraft('clue');

  override componentDidMount() {
    const { clue } = this.state;
    this.draft.offered(clue).then(typed => typed && this.setState(stateOf(clue, typed)));
    this.untilUnmount(this.draft.forget);
  }

  override componentDidUpdate(_: unknown, before: State) {
    if (before !== this.state) this.draft.keep(this.state);
  }

  private get isStored() {
    const { kp_id, poi_id } = this.state.clue;
    return Boolean(kp_id || poi_id);
  }

  private get isComplete() {
    const { hasPlace, hasLeader, place, leader, clue } = this.state;
    if (isReviewed(clue) || !(hasPlace || hasLeader)) return false;
    const isPlaceFilled = isFilled(place, ['poi_name']) && areaOf(place) !== '';
    return (!hasPlace || isPlaceFilled) && (!hasLeader || isFilled(leader, ['person_name', 'phone']));
  }

  /** What was stored of a clue is changed by another try after a failure, also after the phone has ended the app. */
  private stored(half: ClueRecord) {
    const itemInfo = { ...this.state.clue, ...half };
    this.setState({ clue: itemInfo });
    this.addParams({ itemInfo });
  }

  private readonly save = async () => {
    const { hasPlace, hasLeader, place, leader, clue } = this.state;
    let { kp_id } = clue;
    if (hasLeader) {
      kp_id = await saveLeader(leader, kp_id);
      this.stored({ ...leader, kp_id });
    }
    if (hasPlace) {
      const poi_id = await savePlace(place, { kp_id, poi_id: clue.poi_id });
      this.stored({ ...place, location: place.target_location, poi_id });
    }
    this.finishPage();
  };

  private readonly remove = submitOnce(async () => {
    if (await askToDelete(this.state.clue, 'KP+POI')) this.leaveFor(['ViewCClientPage'], ['ViewSearch']);
  });

  private renderHalf(half: 'hasPlace' | 'hasLeader') {
    const isPlace = half === 'hasPlace';
    const { place, leader, clue } = this.state;
    const isClosed = isReviewed(clue);
    if (!this.state[half]) {
      if (isClosed) return null;
      return (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.add}
          onPress={() => this.setState({ [half]: true } as Pick<State, typeof half>)}
        >
          <Text style={styles.link}>{isPlace ? '+ 添加社区线索' : '+ 添加团长线索'}</Text>
        </TouchableOpacity>
      );
    }
    const isFixed = isPlace ? clue.poi_id : clue.kp_id;
    return (
      <View>
        <View style={styles.head}>
          <Text style={styles.caption}>{isPlace ? '社区信息' : '团长信息'}</Text>
          {!isFixed && (
            <Text
              accessibilityRole="button"
              style={[styles.link, styles.small]}
              onPress={() => this.setState({ [half]: false } as Pick<State, typeof half>)}
            >
              {isPlace ? '暂无社区' : '暂无团长'}
            </Text>
          )}
        </View>
        {isPlace ? (
          <PlaceForm
            place={place}
            required={['poi_name', 'area']}
            disabled={isClosed}
            onChange={change => this.setState({ place: { ...place, ...change } })}
          />
        ) : (
          <LeaderForm
            leader={leader}
            required={['person_name', 'phone']}
            disabled={isClosed}
            onChange={change => this.setState({ leader: { ...leader, ...change } })}
          />
        )}
      </View>
    );
  }

  override render() {
    const { clue } = this.state;
    const mayDelete = this.isStored && !isReviewed(clue);
    return (
      <FormPage
        title={this.isStored ? '编辑线索' : '新增线索'}
        submitText={isReviewed(clue) ? '审核中' : '保存'}
        action={mayDelete ? { name: '删除', onPress: () => void this.remove() } : undefined}
        hasInput={typedOf(this.state) !== undefined}
        isComplete={this.isComplete}
        onSubmit={this.save}
      >
        {this.renderHalf('hasPlace')}
        {this.renderHalf('hasLeader')}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  add: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    borderColor: colors.blue,
  },
  link: { fontSize: 14, color: colors.blue },
  small: { fontSize: 12, textDecorationLine: 'underline' },
  head: { height: 36, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  caption: { flex: 1, fontSize: 12, color: colors.grey },
});
