import { LevelOneBean } from '../model/levelBeans';
import type { CategoryChoice, FilterCategory, LevelOneChoice } from '../model/types';
import { type FilterPanelProps, PanelFrame, PanelScroll, useChoice } from '../panels/panel';
import { AllCategory, LevelOneView } from './AllCategory';

const spaceAbove = (first?: FilterCategory) => first && first.type !== 'sort' && { paddingTop: 12 };

/** A list of questions. */
export function LevelOne(props: FilterPanelProps<readonly FilterCategory[], LevelOneChoice>) {
  const { data, activeSelect: active } = props;
  const { choice, change, frame } = useChoice(props, new LevelOneBean({ data, active }).active, {});
  return (
    <PanelFrame {...frame}>
      <PanelScroll contentContainerStyle={spaceAbove(data[0])}>
        <LevelOneView data={data} activeSelect={choice} onChange={change} />
      </PanelScroll>
    </PanelFrame>
  );
}

/** A single question. */
export function LevelZero(props: FilterPanelProps<FilterCategory, CategoryChoice | undefined>) {
  const { choice, change, frame } = useChoice(props, props.activeSelect, undefined);
  return (
    <PanelFrame {...frame}>
      <PanelScroll contentContainerStyle={spaceAbove(props.data)}>
        <AllCategory data={props.data} activeSelect={choice} onChange={change} />
      </PanelScroll>
    </PanelFrame>
  );
}
