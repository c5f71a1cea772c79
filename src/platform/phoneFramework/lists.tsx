import type { ComponentType } from 'react';
import * as phone from 'react-native';

/** By themselves, they take the first press after typing for no more than the wish to close the keyboard. */
export function passingPresses<List>(Original: List): List {
  const Plain = Original as ComponentType<phone.ScrollViewProps>;
  const PassingPresses = (props: phone.ScrollViewProps) => (
    <Plain keyboardShouldPersistTaps="handled" {...props} />
  );
  return PassingPresses as List;
}

export const ScrollView = passingPresses(phone.ScrollView);
export const FlatList = passingPresses(phone.FlatList);
export const SectionList = passingPresses(phone.SectionList);
export const VirtualizedList = passingPresses(phone.VirtualizedList);
