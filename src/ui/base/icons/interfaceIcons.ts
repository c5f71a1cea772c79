import { type Drawing, drawingPath } from '#/platform/ui/drawings';
import { lazyTable } from '#/platform/ui/lazyTable';

const categories = {
  arrow: [
    'icon_down_outlined',
    'icon_left_outlined',
    'icon_right_outlined',
    'icon_up_outlined',
    'icon_down_filled',
    'icon_up_filled',
  ],
  suggested: [
    'icon_check_outlined',
    'icon_check_circle_filled',
    'icon_plus_outlined',
    'icon_plus_circle_outlined',
    'icon_minus_outlined',
    'icon_minus_circle_outlined',
    'icon_wrong_outlined',
    'icon_right_circle_outlined',
    'icon_wrong_circle_outlined',
    'icon_plus_square_outlined',
    'icon_minus_square_outlined',
    'icon_information_outlined',
    'icon_information_circle_outlined',
    'icon_time_outlined',
    'icon_plus_circle_filled',
    'icon_minus_circle_filled',
    'icon_wrong_circle_filled',
    'icon_plus_square_filled',
    'icon_minus_square_filled',
    'icon_information_circle_filled',
    'icon_time_filled',
  ],
  interface: [
    'icon_ellipsis_outlined',
    'icon_search_outlined',
    'icon_home_outlined',
    'icon_mail_outlined',
    'icon_calender_outlined',
    'icon_file_outlined',
    'icon_user_outlined',
    'icon_edit_square_outlined',
    'icon_star_outlined',
    'icon_delete_outlined',
    'icon_like_outlined',
    'icon_setting_outlined',
    'icon_location_outlined',
    'icon_message_outlined',
    'icon_eye_outlined',
    'icon_camera_outlined',
    'icon_image_outlined',
    'icon_creditcard_outlined',
    'icon_home_filled',
    'icon_mail_filled',
    'icon_calendar_filled',
    'icon_file_filled',
    'icon_user_filled',
    'icon_star_filled',
    'icon_setting_filled',
    'icon_like_filled',
    'icon_location_filled',
    'icon_message_filled',
    'icon_eye_filled',
    'icon_camera_filled',
    'icon_image_filled',
    'icon_creditcard_filled',
    'icon_sound_outlined',
    'icon_interface_loading_outlined',
  ],
} as const;

export type InterfaceIconName = (typeof categories)[keyof typeof categories][number];

/** Names that differ from those of their drawings. */
const others: Partial<Record<InterfaceIconName, Drawing>> = {
  icon_calender_outlined: 'calendar_outlined',
  icon_right_circle_outlined: 'check_circle_outlined',
};

const SIDE = 48;

/** Arrows that lie at an edge of their square, or small in its middle. */
const arrows: Partial<Record<InterfaceIconName, string>> = {
  icon_left_outlined:
    'M22.94 3.06a1.5 1.5 0 0 1 0 2.12L4.12 24l18.82 18.82a1.5 1.5 0 0 1-2.12 2.12L.94 25.06a1.5 1.5 0 0 1 0-2.12L20.82 3.06a1.5 1.5 0 0 1 2.12 0Z',
  icon_right_outlined:
    'M25.06 3.06a1.5 1.5 0 0 0 0 2.12L43.88 24 25.06 42.82a1.5 1.5 0 0 0 2.12 2.12l19.88-19.88a1.5 1.5 0 0 0 0-2.12L27.18 3.06a1.5 1.5 0 0 0-2.12 0Z',
  icon_down_filled: 'M16.5 20h15L24 28.5Z',
  icon_up_filled: 'M16.5 28.5h15L24 20Z',
};

const ids: Partial<Record<InterfaceIconName, string>> = {
  icon_down_filled: 'arrow/care/down/filled',
  icon_up_filled: 'arrow/up/outlined',
  icon_right_circle_outlined: 'suggested/check-circle/outlined',
  icon_calender_outlined: 'interface/calendar/outlined',
  icon_edit_square_outlined: 'interface/edit/outlined',
  icon_interface_loading_outlined: 'interface/loading/outlined',
};

/** The path by which the designers know a drawing. */
function idOf(category: string, name: InterfaceIconName) {
  const [, ...subject] = name.split('_');
  const style = subject.pop();
  return ids[name] ?? `${category}/${subject.join(style === 'outlined' ? '-' : '/')}/${style}`;
}

const categoryOf = Object.fromEntries(
  Object.entries(categories).flatMap(([category, names]) => names.map(name => [name, category])),
) as Record<InterfaceIconName, string>;

function shapeOf(name: InterfaceIconName) {
  // Its arc stands in a group of its own, over a square that only keeps the place.
  if (name === 'icon_interface_loading_outlined')
    return `<g><rect fill="#D8D8D8" opacity="0" x="0" y="0" width="48" height="48"></rect><path d="${drawingPath('quarter_outlined', SIDE)}" fill-rule="nonzero"></path></g>`;
  const drawing = others[name] ?? (name.slice('icon_'.length) as Drawing);
  return `<path d="${arrows[name] ?? drawingPath(drawing, SIDE)}" fill-rule="nonzero"></path>`;
}

/** The drawing of every icon, as one SVG group on a grid of 48 × 48. */
export const interfaceIcons = lazyTable(
  Object.keys(categoryOf) as InterfaceIconName[],
  name => `
<g id="Icon/${idOf(categoryOf[name], name)}" stroke="none" stroke-width="1" fill="none" fill-rule="evenodd">${shapeOf(name)}</g>`,
);
