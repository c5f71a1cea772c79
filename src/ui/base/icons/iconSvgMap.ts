import { type Drawing, drawingPath } from '#/platform/ui/drawings';
import { lazyTable } from '#/platform/ui/lazyTable';

const names = [
  'icon_message_outlined',
  'icon_ellipsis_outlined',
  'icon_notice_outlined',
  'icon_time_outlined',
  'icon_home_outlined',
  'icon_plus_outlined',
  'icon_edit_square_outlined',
  'icon_plus_circle_filled',
  'icon_mail_outlined',
  'icon_up_filled',
  'icon_minus_square_filled',
  'icon_creditcard_filled',
  'icon_location_outlined',
  'icon_image_filled',
  'icon_calender_outlined',
  'icon_minus_circle_filled',
  'icon_minus_circle_outlined',
  'icon_calendar_filled',
  'icon_file_filled',
  'icon_wrong_circle_outlined',
  'icon_plus_square_filled',
  'icon_camera_outlined',
  'icon_wrong_circle_filled',
  'icon_like_outlined',
  'icon_left_filled',
  'icon_delete_outlined',
  'icon_file_outlined',
  'icon_check_outlined',
  'icon_location_filled',
  'icon_camera_filled',
  'icon_star_outlined',
  'icon_plus_square_outlined',
  'icon_down_filled',
  'icon_check_circle_filled',
  'icon_setting_outlined',
  'icon_wrong_outlined',
  'icon_like_filled',
  'icon_user_outlined',
  'icon_eye_filled',
  'icon_plus_circle_outlined',
  'icon_setting_filled',
  'icon_video_play_filled',
  'icon_time_filled',
  'icon_minus_square_outlined',
  'icon_mail_filled',
  'icon_home_filled',
  'icon_message_filled',
  'icon_right_circle_outlined',
  'icon_minus_outlined',
  'icon_search_outlined',
  'icon_user_filled',
  'icon_right_filled',
  'icon_circle_outlined',
  'icon_circle_filled',
  'icon_right_outlined',
  'icon_left_outlined',
  'icon_up_outlined',
  'icon_down_outlined',
  'icon_default_filled',
  'icon_arrow_up_outlined',
  'icon_arrow_down_outlined',
  'icon_loading_outlined',
  'icon_video_outlined',
  'icon_video_play_outlined',
  'icon_information_circle_outlined',
  'icon_information_circle_filled',
  'icon_star_filled',
  'icon_image_outlined',
  'icon_creditcard_outlined',
  'icon_infomation_outlined',
] as const;

export type IconName = (typeof names)[number];

/** Names that differ from those of their drawings. */
const others: Partial<Record<IconName, Drawing>> = {
  icon_calender_outlined: 'calendar_outlined',
  icon_infomation_outlined: 'information_outlined',
  icon_right_circle_outlined: 'check_circle_outlined',
};

const SIDE = 1024;

/** The SVG document of every icon. */
export const iconSvgMap = lazyTable(names, name => {
  const drawing = others[name] ?? (name.slice('icon_'.length) as Drawing);
  return `
<svg class="icon" viewBox="0 0 ${SIDE} ${SIDE}" version="1.1" xmlns="http://www.w3.org/2000/svg" width="200" height="200"><path d="${drawingPath(drawing, SIDE)}"></path></svg>
`;
});
