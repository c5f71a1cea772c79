import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';

// Menus of chips begin with one that stands for the whole group; for the gateway that is no choice.

export const chipGroups = (groups: readonly OptionGroup[] = []): OptionGroup[] =>
  groups.map(group => ({ ...group, menu: [{ filter_name: '不限' }, ...(group.menu ?? [])] }));

export const chosenChips = (groups: readonly OptionGroup[] = [], chosen: ChosenOptions): ChosenOptions =>
  Object.fromEntries(
    groups.map(({ key }) => [key, chosen[key]?.length ? chosen[key].map(place => place + 1) : [0]]),
  );

export const choiceOfChips = (chips: ChosenOptions): ChosenOptions =>
  Object.fromEntries(
    Object.entries(chips).map(([key, places]) => [key, places.filter(Boolean).map(place => place - 1)]),
  );
