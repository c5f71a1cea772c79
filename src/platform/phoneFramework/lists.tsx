import type { ComponentType } from 'react';
import * as phone from 'react-native';
import { HoldPage, useHold } from '../ui/HoldPage';

export function repairedScroll<List>(Original: List): List {
  const Plain = Original as ComponentType<phone.ScrollViewProps>;
  function RepairedScroll(props: phone.ScrollViewProps) {
    const [scrollEnabled, hold] = useHold(props.scrollEnabled);
    return (
      <HoldPage value={hold}>
        <Plain
          // By itself, it takes the first press after typing for no more than the wish to close the keyboard.
          keyboardShouldPersistTaps="handled"
          // A press on an iPhone's clock does nothing where several views want to go to their beginning.
          scrollsToTop={!props.horizontal}
          {...props}
          scrollEnabled={scrollEnabled}
        />
      </HoldPage>
    );
  }
  return RepairedScroll as List;
}

export const ScrollView = repairedScroll(phone.ScrollView);
export const FlatList = repairedScroll(phone.FlatList);
export const SectionList = repairedScroll(phone.SectionList);
export const VirtualizedList = repairedScroll(phone.VirtualizedList);
