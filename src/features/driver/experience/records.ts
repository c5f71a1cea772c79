import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';

/** Something that is known of a store: in words or in photos. */
export interface PortraitEntry extends ServerActionFields {
  type?: 'text' | 'image' | (string & {});
  name?: string;
  content?: string;
  imageList?: string[];
}

export interface PortraitGroup {
  title?: string;
  informationList?: PortraitEntry[];
}

interface FieldOption {
  label: string;
  value: string | number;
  children?: FieldOption[];
}

export interface PortraitField {
  name?: string;
  type?: 'textInput' | 'textArea' | 'textSelectOne' | 'textSelectTwo' | 'image' | (string & {});
  selectInformation?: FieldOption[];
}

export interface PortraitChange {
  name?: string;
  status?: string;
  statusColor?: string;
  deliveryTime?: string;
  content?: string;
  imageList?: string[];
}

/** What a store has in place of what is known of it. */
export interface PortraitCorrection {
  modifyContent: string;
  imageList: string[];
  longitude?: number;
  latitude?: number;
}
