import { useEffect } from 'react';
import { LevelTwoBean } from '../model/levelBeans';
import type { LevelGroup, LevelTwoChoice } from '../model/types';
import { type FilterPanelProps, PanelFrame, useDraft } from '../panels/panel';
import { FlatLevelTwo, NavigateLevelTwo, TabLevelTwo } from './groupDisplays';

const displays = { flat: FlatLevelTwo, tab: TabLevelTwo, navigate: NavigateLevelTwo };

/** Groups of questions under titles. */
export function LevelTwo(props: FilterPanelProps<readonly LevelGroup[], LevelTwoChoice>) {
  const { data, activeSelect, displayType = 'flat', onChange } = props;
  const [choice, setChoice] = useDraft(activeSelect, active => new LevelTwoBean({ data, active }).active);
  const Display = displays[displayType] ?? FlatLevelTwo;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told of each new choice that the panel starts from
  useEffect(() => onChange?.(), [data, activeSelect]);
  const reset = () => {
    setChoice({});
    props.onReset?.({});
  };
  return (
    <PanelFrame style={props.style} onConfirm={() => props.onConfirmPress(choice)} onReset={reset}>
      <Display data={new LevelTwoBean({ data }).data} activeSelect={choice} onChange={setChoice} />
    </PanelFrame>
  );
}
