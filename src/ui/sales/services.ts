import type { DialogButton, DialogText } from '#/platform/host/contract';

/** What a press on a service's record does: a kind such as "Page", and what that kind needs. */
export interface JumpFields {
  jump_type?: string;
  jump_content?: unknown;
}

/** Told of the phone list that an action may open. */
export interface JumpCallbacks {
  onCall?: (contact: unknown) => void;
  onClose?: () => void;
}

interface Sheet {
  titleDict?: DialogText;
  buttons?: DialogButton[];
}

/** What cards of the sales apps have the app and the phone do, so that pages needn't hand it to each of them. */
export interface SalesServices {
  /** Whether the signed-in role is a manager's. */
  isManager(): boolean;
  goPage(route: string, params?: Record<string, unknown>): void;
  jumpTo(action: JumpFields & { callBackMap?: JumpCallbacks }): void;
  showToast(text: string): void;
  /** Gives the chosen button's key. */
  showSheet(sheet: Sheet): Promise<string | undefined>;
  callPhone(number?: string | number): void;
  callMap(latitude: string, longitude: string, name: string): void;
}

let services: SalesServices;

/** The sales shell offers its services when it starts. */
export function setSalesServices(offered: SalesServices) {
  services = offered;
}

export const salesServices = () => services;
