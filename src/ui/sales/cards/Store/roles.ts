/*
 * Decides from a card's template letter whose names it shows and whether it has a place line. The
 * tables are built once on loading, and their `Template` objects are shared between letters and
 * results, so a result must not be changed.
 */
import { isEmpty } from '#/platform/functions';
import type { Token } from '#/ui/common/theme/resolve';
import type { StoreAssistInfo } from './records';

interface Role {
  word: string;
  nameIn: 'person_name' | 'driver_name' | 'bd_name';
  color: Token;
}

interface Template {
  /** Whose names the card shows. */
  roles: readonly Role[];
  /** Whether it shows address and distance. */
  hasPlace: boolean;
}

const merchant: Role = { word: '商家', nameIn: 'person_name', color: '$supplementary_colorThree' };
const driver: Role = { word: '司机', nameIn: 'driver_name', color: '$supplementary_colorOne' };
const salesperson: Role = { word: '销售', nameIn: 'bd_name', color: '$primary_color' };

const ofMerchant: Template = { roles: [merchant], hasPlace: true };
const nobody: Template = { roles: [], hasPlace: true };

const templates: Record<string, Template | undefined> = {
  ...Object.fromEntries([...'ABIKLM'].map(type => [type, ofMerchant])),
  E: { roles: [driver], hasPlace: false },
  F: { roles: [], hasPlace: false },
  D: { roles: [salesperson], hasPlace: false },
  H: { roles: [salesperson], hasPlace: true },
};

/** Those that the sales apps don't know. */
const newerTemplates: typeof templates = {
  N: ofMerchant,
  O: { roles: [salesperson, driver], hasPlace: true },
};

/**
 * A known `person_name` beats the letter: 'D' then gives `ofMerchant`, not the salesperson.
 * Without one, 'N' gives `ofMerchant`, but `nobody` when `plain`, which skips the newer table. An
 * unknown letter also ends at `nobody`.
 */
export function templateOf(type = '', { person_name }: StoreAssistInfo = {}, plain = false) {
  if (!isEmpty(person_name)) return ofMerchant;
  return templates[type] ?? (plain ? undefined : newerTemplates[type]) ?? nobody;
}
