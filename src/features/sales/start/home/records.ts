import type { PageParams } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import type { CardJump } from '../../blocks/home/runJump';
import type { TargetRecord } from '../../blocks/home/TargetCards';

/** A figure that leads to what it counts. */
export interface HomeFigure {
  quota_value?: string;
  show_name?: string;
  /** Tells what it counts. */
  col_name?: string;
  /** A module and a route. */
  click_url?: string;
  click_params?: PageParams;
  style?: { font_color?: string; img_url?: string };
}

export interface HomeSlide {
  imgUrl?: string;
  clickUrl?: string;
  title?: string;
}

/** A part of the home page; it shows while `is_show` is 1. */
export interface HomeSection {
  is_show?: Flag;
  title?: string;
  layout_data?: {
    quota_list?: HomeFigure[];
    visit_plan_list?: HomeFigure[];
    activity_list?: HomeSlide[];
    banner_list?: HomeSlide[];
  };
}

export type SectionName =
  | 'after_sale'
  | 'activity'
  | 'kp_visit'
  | 'brannock_data'
  | 'target'
  | 'today_focus'
  | 'visit_plan'
  | 'banner';

export interface HomeInfo extends Partial<Record<SectionName, HomeSection>> {
  /** 1 shows the sections, 0 nothing but the logo. */
  is_on?: Flag;
  app_target_card?: { jump_content?: string; data?: TargetRecord[] };
  floating_window?: CardJump & { is_show?: Flag; img?: string };
}
