import { LevelOneBean } from '../model/levelBeans';
import type { CategoryChoice, FilterCategory, LevelOneChoice } from '../model/types';
import { type FilterPanelProps, PanelFrame, PanelScroll, useDraft } from '../panels/panel';
import { AllCategory, LevelOneView } from './AllCategory';

const spaceAbove = (first?: FilterCategory) => first && first.type !== 'sort' && { paddingTop: 12 };

/** A list of questions. */
export function LevelOne(props: FilterPanelProps<readonly FilterCategory[], LevelOneChoice>) {
  const { data } = props;
  const [choice, setChoice] = useDraft(
    props.activeSelect,
    active => new LevelOneBean({ data, active }).active,
  );
  const reset = () => {
    setChoice({});
    props.onReset?.({});
  };
  const change = (next: LevelOneChoice) => {
    setChoice(next);
    props.onChange?.();
  };
  return (
    <PanelFrame style={props.style} onConfirm={() => props.onConfirmPress(choice)} onReset={reset}>
      <PanelScroll contentContainerStyle={spaceAbove(data[0])}>
        <LevelOneView data={data} activeSelect={choice} onChange={change} />
      </PanelScroll>
    </PanelFrame>
  );
}

/** A single question. */
export function LevelZero(props: FilterPanelProps<FilterCategory, CategoryChoice | undefined>) {
  const [choice, setChoice] = useDraft<CategoryChoice | undefined>(props.activeSelect, given => given);
  const reset = () => {
    setChoice(undefined);
    props.onReset?.(undefined);
  };
  const change = (next: CategoryChoice) => {
    setChoice(next);
    props.onChange?.();
  };
  return (
    <PanelFrame style={props.style} onConfirm={() => props.onConfirmPress(choice)} onReset={reset}>
      <PanelScroll contentContainerStyle={spaceAbove(props.data)}>
        <AllCategory data={props.data} activeSelect={choice} onChange={change} />
      </PanelScroll>
    </PanelFrame>
  );
}
