import { useEffect } from 'react';
import { LevelTwoBean } from '../model/levelBeans';
import type { LevelGroup, LevelTwoChoice } from '../model/types';
import { type FilterPanelProps, PanelFrame, useChoice } from '../panels/panel';
import { FlatLevelTwo, NavigateLevelTwo, TabLevelTwo } from './groupDisplays';

const displays = { flat: FlatLevelTwo, tab: TabLevelTwo, navigate: NavigateLevelTwo };

/** Groups of questions under titles. */
export function LevelTwo(props: FilterPanelProps<readonly LevelGroup[], LevelTwoChoice>) {
  const { data, activeSelect, displayType = 'flat', onChange } = props;
  const start = new LevelTwoBean({ data, active: activeSelect });
  const { choice, setChoice, frame } = useChoice(props, start.active, {});
  const Display = displays[displayType] ?? FlatLevelTwo;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told of each new choice that the panel starts from
  useEffect(() => onChange?.(), [data, activeSelect]);
  return (
    <PanelFrame {...frame}>
      <Display data={start.data} activeSelect={choice} onChange={setChoice} />
    </PanelFrame>
  );
}
