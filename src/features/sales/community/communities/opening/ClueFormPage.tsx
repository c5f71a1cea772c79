import { reaction } from 'mobx';
import { Fragment } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { fromJson } from '#/platform/functions';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { askToDelete } from '../salesperson/deleteClue';
import type { ClueRecord } from '../shared/records';
import { FilledClue } from './FilledClue';
import { FormLink } from './FormLink';
import { LeaderForm } from './LeaderForm';
import { PlaceForm } from './PlaceForm';
import { areaOf, isFilled } from './records';

interface Params {
  itemInfo?: ClueRecord | string;
}

interface State {
  /** Whether the half shows; else that follows from what is known of it. */
  hasPlace?: boolean;
  hasLeader?: boolean;
}

/** Adds or changes a clue: where a community could open, who could lead it, or both. */
export default class ClueFormPage extends PageBase<Params, State> {
  override state: State = {};

  private readonly filled = new FilledClue('clue');

  constructor(props: ClueFormPage['props']) {
    super(props);
    this.filled.begin(fromJson<ClueRecord>(this.getParam('itemInfo')) ?? {});
  }

  override componentDidMount() {
    this.keepFresh(this.filled.stored);
    // Another try after a failure changes what was stored, also after the phone has ended the app.
    const stop = reaction(
      () => this.filled.clue,
      itemInfo => this.addParams({ itemInfo }),
    );
    this.untilUnmount(stop);
    this.whenLeft(this.filled.end);
  }

  private get halves() {
    const { clue, typed } = this.filled;
    const {
      hasPlace = Boolean(clue.poi_id || typed?.place),
      hasLeader = Boolean(clue.kp_id || typed?.leader),
    } = this.state;
    return { hasPlace, hasLeader };
  }

  private get isStored() {
    const { kp_id, poi_id } = this.filled.clue;
    return Boolean(kp_id || poi_id);
  }

  private get isComplete() {
    const { place, leader, isClosed } = this.filled;
    const { hasPlace, hasLeader } = this.halves;
    if (isClosed || !(hasPlace || hasLeader)) return false;
    const isPlaceFilled = isFilled(place, ['poi_name']) && areaOf(place) !== '';
    return (!hasPlace || isPlaceFilled) && (!hasLeader || isFilled(leader, ['person_name', 'phone']));
  }

  private readonly save = async () => {
    const { hasPlace, hasLeader } = this.halves;
    if (hasLeader) await this.filled.storeLeader();
    if (hasPlace) await this.filled.storePlace();
    this.finishPage();
  };

  private readonly remove = submitOnce(async () => {
    if (await askToDelete(this.filled.clue, 'KP+POI')) this.leaveFor(['ViewCClientPage'], ['ViewSearch']);
  });

  /** A half that shows because something was typed stays when that is taken out again. */
  private fill(half: keyof State, change: () => void) {
    this.setState({ [half]: true });
    change();
  }

  private renderHalf(half: 'hasPlace' | 'hasLeader') {
    const isPlace = half === 'hasPlace';
    const { place, leader, clue, isClosed, changePlace, changeLeader } = this.filled;
    if (!this.halves[half]) {
      if (isClosed) return null;
      return (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.add}
          onPress={() => this.setState({ [half]: true })}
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
            <FormLink
              text={isPlace ? '暂无社区' : '暂无团长'}
              onPress={() => this.setState({ [half]: false })}
            />
          )}
        </View>
        {isPlace ? (
          <PlaceForm
            place={place}
            required={['poi_name', 'area']}
            disabled={isClosed}
            onChange={change => this.fill(half, () => changePlace(change))}
          />
        ) : (
          <LeaderForm
            leader={leader}
            required={['person_name', 'phone']}
            disabled={isClosed}
            onChange={change => this.fill(half, () => changeLeader(change))}
          />
        )}
      </View>
    );
  }

  override render() {
    const { isClosed, closedText, wouldBeLost } = this.filled;
    const mayDelete = this.isStored && !isClosed;
    const { hasPlace, hasLeader } = this.halves;
    // What can still be added comes last.
    const order =
      hasLeader && !hasPlace ? (['hasLeader', 'hasPlace'] as const) : (['hasPlace', 'hasLeader'] as const);
    return (
      <FormPage
        title={this.isStored ? '编辑线索' : '新增线索'}
        submitText={isClosed ? closedText : '保存'}
        action={mayDelete ? { name: '删除', onPress: () => void this.remove() } : undefined}
        hasInput={wouldBeLost}
        isComplete={this.isComplete}
        onSubmit={this.save}
      >
        {order.map(half => (
          <Fragment key={half}>{this.renderHalf(half)}</Fragment>
        ))}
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
  head: { height: 36, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  caption: { flex: 1, fontSize: 12, color: colors.grey },
});
