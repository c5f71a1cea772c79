import { FigureChoice, type FigureGroup } from '#/features/sales/blocks/figureChoice/FigureChoice';
import { FigureChoicePage } from '#/features/sales/blocks/figureChoice/FigureChoicePage';
import { listOf } from '#/platform/functions';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { type ChoiceGroup, mineOperations } from '../operations';

const { getDiyQuota, saveDiyQuota } = callsOf(mineOperations);
const clicks = salesClickIds.Mine;

/** A group of the user's figures: the chosen ones, and lists with others. */
interface Choice {
  name: string;
  title?: string;
  lists: readonly FigureGroup[];
}

function choiceOf({ group_en_name, group_name, quota_list = [] }: ChoiceGroup): Choice {
  const lists = quota_list.map(({ name, desc, itme_list }) => ({ name, desc, figures: itme_list ?? [] }));
  // A figure that is taken off needs a list that it can be added from again.
  while (lists.length < 2) lists.push({ name: undefined, desc: undefined, figures: [] });
  return { name: group_en_name, title: group_name, lists };
}

const chosenOf = ({ lists }: Choice) => lists[0].figures.map(figure => figure.quota_itme_en_name);

interface State {
  choices: readonly Choice[];
  active: number;
  isChanged: boolean;
}

/** Lets the user choose which of his figures "Mine" shows, and in which order. */
export default class FigureEditorPage extends PageBase<object, State> {
  override state: State = { choices: [], active: 0, isChanged: false };

  private readonly load = async () => {
    this.setState({ choices: listOf(await getDiyQuota()).map(choiceOf) });
  };

  private report(click: number, params: object = {}) {
    this.clickTrace(click, { ...params, user_role: sessionInfo.app.role_name });
  }

  private readonly showGroup = (active: number) => {
    if (active === this.state.active) return;
    this.report(clicks.clickTab, { select_bar_type: this.state.choices[active].name });
    this.setState({ active });
  };

  private readonly change = (lists: readonly FigureGroup[]) => {
    const { choices, active } = this.state;
    const changed = { ...choices[active], lists };
    const [before, after] = [chosenOf(choices[active]), chosenOf(changed)];
    const moved =
      after.find(figure => !before.includes(figure)) ?? before.find(figure => !after.includes(figure));
    if (moved) {
      const click = after.includes(moved) ? clicks.add : clicks.del;
      this.report(click, { select_bar_type: changed.name, company_data_type: moved });
    }
    this.setState({
      choices: choices.map(choice => (choice === choices[active] ? changed : choice)),
      isChanged: true,
    });
  };

  private readonly save = submitOnce(async () => {
    const chosen = this.state.choices.map(choice => ({ [choice.name]: chosenOf(choice) }));
    if (chosen.every(group => Object.values(group).flat().length === 0)) return;
    this.clickTrace(clicks.done);
    await saveDiyQuota({ quota_data: chosen });
    nativeBridge.showToast('保存成功');
    this.finishPage();
  });

  private readonly leave = () => {
    this.clickTrace(clicks.goBack);
    this.goBack();
  };

  override render() {
    const { choices, active, isChanged } = this.state;
    return (
      <FigureChoicePage
        title="自定义数据"
        isChanged={isChanged}
        onBack={this.leave}
        onFinish={this.save}
        tabs={
          choices.length > 0 && (
            <Tabs
              tabs={choices.map(({ title = '' }) => ({ label: title }))}
              activeTab={active}
              visibleTabsCount={choices.length}
              styles={{ inActiveTextStyle: { color: colors.darkGrey } }}
              onChange={(_, index) => this.showGroup(index)}
            />
          )
        }
      >
        <AnswerView isLasting load={this.load}>
          {() =>
            choices.length > 0 && (
              <FigureChoice key={active} groups={choices[active].lists} onChange={this.change} />
            )
          }
        </AnswerView>
      </FigureChoicePage>
    );
  }
}
