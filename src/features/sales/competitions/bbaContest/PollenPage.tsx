import { StyleSheet } from 'react-native';
import { listOf } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { KZModal } from '#/ui/sales/KZModal';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { CarItem } from './CarItem';
import { BBAHeader, BBAPage } from './look';
import { bbaContestOperations } from './operations';
import { RuleTable } from './RuleTable';
import type { CarCellInfo } from './records';
import { MonthTab } from './tabs';

const { getPollenInfo, getPollenScene } = callsOf(bbaContestOperations);

const explain = ({ window }: CarCellInfo) =>
  window &&
  KZModal.popupM({
    closable: true,
    closeIcon: <StaticIcon icon="icon/close_gray" />,
    content: <RuleTable {...window} />,
  });

interface State {
  /** The latest scene, until one is chosen. */
  chosen?: number;
}

/** What pollen there is to win in a scene of the contest. */
export default class PollenPage extends PageBase<object, State> {
  override state: State = {};

  private readonly scenes = new Answer(() => getPollenScene().then(listOf));

  override componentDidMount() {
    this.scenes.refresh();
  }

  override render() {
    const { value: scenes = [] } = this.scenes;
    const { chosen = scenes.length - 1 } = this.state;
    return (
      <BBAPage title="110花粉">
        <PageScroll contentContainerStyle={styles.content}>
          <BBAHeader>
            <MonthTab tabs={scenes} selected={chosen} onPress={index => this.setState({ chosen: index })} />
          </BBAHeader>
          <AnswerView answer={this.scenes}>
            {() =>
              scenes[chosen] && (
                <AnswerView load={getPollenInfo} choice={{ scene_id: scenes[chosen].id }}>
                  {groups =>
                    listOf(groups).map((group, place) => (
                      // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
                      <CarItem key={place} group={group} onPressCell={explain} />
                    ))
                  }
                </AnswerView>
              )
            }
          </AnswerView>
        </PageScroll>
      </BBAPage>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 40 } });
