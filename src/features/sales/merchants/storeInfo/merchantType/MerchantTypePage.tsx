/*
 * Lets a merchant's kinds of business be picked from a tree of three levels or from search
 * results, and collects them as tags. The mode, found from the `from` parameter, sets the limit,
 * the source of tree and search, and what saving does: hand the choice back to the opening page or
 * report the differences to the service. `given` keeps the selection that the page was opened with
 * and is never altered, while `chosen` in the state is replaced by a new array on each edit. Both
 * the recommendation and the report of changes depend on comparing the two.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import { fromJson, isEmpty, same } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { bottomHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { endAboveEdge } from '#/ui/common/layout/measures';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { Picker } from '#/ui/common/wheels';
import type { Option } from '#/ui/common/wheels/options';
import { Item } from '#/ui/sales/formRows/Item';
import { SearchBar } from '#/ui/sales/searchBars/SearchBar';
import { Tag } from '#/ui/sales/Tag';
import { finishEdit } from '../../merchantDetail/shared/finishEdit';
import { merchantOf } from '../../merchantDetail/shared/merchants';
import { storeInfoOperations } from '../operations';
import type { MainType, TypeNode } from '../records';
import { modeOf } from './modes';

const { getRecommendMainType, reportCompanyMainType } = callsOf(storeInfoOperations);
const clicks = salesClickIds.SearchStoreType;

interface Params extends Answers<ChoiceOption<Id>[]> {
  companyId: Id;
  from?: string;
  /**
   * JSON text of the kinds already chosen, parsed into `given`.
   */
  selectList: string;
  companyName?: string;
}

interface State {
  /** The codes of the levels that are open. */
  path: Id[];
  /** In place of the tree, as long as there are any. */
  found: MainType[];
  /**
   * The very array `given` until something is edited; `recommend` relies on that.
   */
  chosen: MainType[];
}

const tell = (msg: string) => nativeBridge.alert({ msg });

/**
 * Compares by code alone, so a kind that comes with another name is still the same. Serves to
 * avoid duplicates, to remove a tag and to find what changed.
 */
const without = (types: readonly MainType[], others: readonly MainType[]) =>
  types.filter(({ code }) => !others.some(other => same(other.code, code)));

/** Chooses what kinds of business a merchant runs, out of a tree or by a keyword. */
export default class MerchantTypePage extends PageBase<Params, State> {
  private readonly companyId = this.getParam('companyId');
  /**
   * A missing or unknown `from` gives the mode that changes the merchant's own kinds directly.
   */
  private readonly mode = modeOf(this.getParam('from'));
  private readonly given = fromJson<MainType[]>(this.getParam('selectList')) ?? [];
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly reported = { comp_id: this.companyId || 0 };
  private readonly tree = new Answer(() => this.mode.tree(this.companyId), true);
  /**
   * Fields are initialised in order, so `given` has to be declared above this.
   */
  override state: State = { path: [], found: [], chosen: this.given };

  override componentDidMount() {
    addPageTracer(this, this.reported);
    // A page that hands its choice back can do without a merchant; one that reports the change
    // itself can't.
    this.checkParams(this.mode.handsBack ? ['selectList'] : ['selectList', 'companyId'], () => {
      this.tree.refresh();
      // Not awaited, and a failure is only reported, so the tree can be used with or without a
      // recommendation.
      if (this.mode.handsBack) this.recommend().catch(reportFault);
    });
  }

  /** Begins with the kinds that go with the store's name, unless some were chosen meanwhile. */
  private async recommend() {
    const comp_name = this.getParam('companyName');
    if (isEmpty(comp_name)) return;
    const types = await getRecommendMainType({ comp_name });
    if (types.length > 0) {
      // Compares the arrays themselves, not their contents: if a kind was picked or removed while
      // the request ran, `chosen` is another array and is kept. The updater function sees the
      // state at that moment rather than at the start of the request.
      this.setState(({ chosen }) => ({ chosen: chosen === this.given ? types : chosen }));
    }
  }

  private report(click: number) {
    this.clickTrace(click, this.reported);
  }

  /**
   * Each tap opens the path, but only a node without children is added to the choice.
   */
  private readonly pick = (path: Id[], nodes: readonly Option[]) => {
    const { chosen } = this.state;
    const { most } = this.mode;
    // The last node is the deepest one on the tapped path.
    const { label: name, value: code, children } = nodes[nodes.length - 1];
    this.setState({ path });
    // A kind that is chosen already adds nothing, as `without` then leaves an empty list.
    if (chosen.length >= most) tell(`商户类型每次提报不能超过${most}个！`);
    else if (isEmpty(children)) this.setState({ chosen: [...chosen, ...without([{ code, name }], chosen)] });
  };

  private readonly search = submitOnce(async (keyword: string) => {
    this.report(clicks.search);
    if (isEmpty(keyword)) {
      tell('搜索关键字不能为空');
      return;
    }
    const found = await this.mode.search(this.companyId, keyword);
    if (found.length === 0) tell('没有找到相关类型');
    // Also set when nothing was found, which clears earlier results and brings the tree back.
    this.setState({ found });
  });

  /**
   * The results close when the kind is added or the limit is reached. For a kind that is chosen
   * already they stay open, so that another can be picked.
   */
  private pickFound(type: MainType) {
    const { chosen } = this.state;
    const { most } = this.mode;
    if (chosen.length >= most) {
      tell(`最多只能选择${most}种类型`);
      this.setState({ found: [] });
    } else if (without([type], chosen).length === 0) tell('该类型已存在');
    else this.setState({ found: [], chosen: [...chosen, type] });
  }

  private readonly save = submitOnce(async () => {
    this.report(clicks.save);
    if (!(await confirm('确定要保存当前的修改吗？', { title: '' }))) return;
    // Read after the confirmation, so that what is saved is the choice as it stands then.
    const { chosen } = this.state;
    if (chosen.length === 0) tell('请至少选择一个分类');
    else if (this.mode.handsBack) {
      // `op_del` goes along with the code and name, which take the names that choice options have.
      this.handBack(chosen.map(({ code, name, op_del }) => ({ value: code, label: name, op_del })));
    } else await this.reportChange(chosen);
  });

  /**
   * Sends only the differences from `given`, not the whole choice.
   */
  private async reportChange(chosen: MainType[]) {
    const change = (types: MainType[], status: number) =>
      types.map(({ code, name }) => ({ category_code: code, category_name: name, status }));
    // Status 0 marks an added kind and 1 a removed one: with A and B given and B and C chosen, C
    // is sent with 0, A with 1, and B not at all.
    const main_types = [...change(without(chosen, this.given), 0), ...change(without(this.given, chosen), 1)];
    if (main_types.length === 0) tell('当前内容没有修改');
    else {
      // The promise is handed to `finishEdit` unawaited, together with the message for success.
      const sent = reportCompanyMainType({ company_id: this.companyId, main_types });
      await finishEdit(this, this.merchant, sent, '操作成功');
    }
  }

  /**
   * An arrow function, as it is passed on to `AnswerView` and still needs `this`.
   */
  private readonly renderTree = (tree: TypeNode[]) => (
    <Picker.Menu
      data={tree}
      level={3}
      value={this.state.path}
      fieldNames={{ label: 'name', value: 'code', children: 'items' }}
      onChange={this.pick}
    />
  );

  /**
   * A kind without `op_del`, such as one picked from the tree, can be removed; otherwise its value
   * decides.
   */
  private renderChosen() {
    const { chosen } = this.state;
    return (
      <View style={styles.tags}>
        {chosen.map(type => (
          <Tag
            key={type.code}
            size={14}
            text={type.name}
            closeable={isEmpty(type.op_del) || isYes(type.op_del)}
            onClose={() => this.setState({ chosen: without(chosen, [type]) })}
          />
        ))}
      </View>
    );
  }

  override render() {
    // Results take the place of both the tree and the tags. Emptying the search field clears them
    // and so leads back to the tree.
    const { found } = this.state;
    return (
      <SalesPage
        title="门店类型"
        onBack={() => {
          this.report(clicks.back);
          this.goBack();
        }}
        right="保存"
        onPressRight={this.save}
      >
        <SearchBar
          placeholder={this.mode.hint}
          style={styles.search}
          onChange={text => text === '' && this.setState({ found: [] })}
          onSubmit={this.search}
        />
        {found.length > 0 ? (
          <ScrollView contentContainerStyle={endAboveEdge}>
            {found.map((type, index) => (
              <Item
                key={type.code}
                title={type.name}
                showLine={index < found.length - 1}
                onPress={() => this.pickFound(type)}
              />
            ))}
          </ScrollView>
        ) : (
          <>
            <View style={styles.tree}>
              <AnswerView answer={this.tree}>{this.renderTree}</AnswerView>
            </View>
            {this.renderChosen()}
          </>
        )}
      </SalesPage>
    );
  }
}

/**
 * The strip of tags has a least height, so it keeps its place with nothing chosen. `bottomHeight`
 * is added to both height and padding, which leaves the room for tags the same on every screen.
 */
const styles = StyleSheet.create({
  search: { backgroundColor: colors.white },
  tree: { flex: 1 },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    gap: 6,
    minHeight: 70 + bottomHeight,
    padding: 12,
    paddingBottom: 12 + bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
    backgroundColor: colors.white,
  },
});
