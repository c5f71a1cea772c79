import { expect, onTestFinished, test } from 'vitest';
import type * as driverApp from '#/apps/driver/features';
import type * as salesApp from '#/apps/sales/features';
import type * as waterMark from '#/ui/common/drawing/WaterMark';
import { appPhone } from './appPhone';
import { insets } from './nativeModules';
import { KEYBOARD_TOP } from './phone';
import { isScroll, isText, textOf, type ViewNode } from './views';

const phone = appPhone();

/** The pages of each entry module, as the app itself lists them. */
const sales = phone.load<typeof salesApp>('src/apps/sales/features.ts');
const pages: Record<string, string[]> = {
  DRIVER: Object.keys(phone.load<typeof driverApp>('src/apps/driver/features.ts').driverRoutes),
  'V-IRE': Object.keys(sales.salesRoutes),
  // Their pages are the same.
  'C-CRM-SALER': ['CSaleBottomTabNavigator'],
  'C-CRM-MANAGER': ['CManagerBottomTabNavigator'],
  DISTRICT: ['DistrictBottomTabNavigator'],
};

const TITLE_BAR_END = insets.top + 44;
const { closeWaterMark } = phone.load<typeof waterMark>('src/ui/common/drawing/WaterMark.tsx');

function isContent(view: ViewNode) {
  const shows = isText(view) ? textOf(view) : /Image|Svg|WebView|ScanView|MapView|CameraView/.test(view.type);
  if (!shows) return false;
  const { y, height } = phone.placeOf(view);
  return y + height / 2 > TITLE_BAR_END;
}

const hasNoWidth = (view: ViewNode) =>
  isText(view) && textOf(view).trim() !== '' && phone.placeOf(view).width < 1;

/** Phones don't know a list of fonts either. */
const hasMakersFont = (view: ViewNode) =>
  isText(view) && (!view.props.fontFamily || view.props.fontFamily.includes(','));

/** What scrolls can be reached when its list ends above the keyboard, but for the strip that is empty at its end. */
function staysBelowKeyboard(view: ViewNode) {
  const list = phone.pathTo(view).find(isScroll);
  const { y, height } = phone.placeOf(list ?? view);
  return y + height > KEYBOARD_TOP + (list ? insets.bottom : 0);
}

async function typeInto(field: ViewNode) {
  if (field.props.editable === false) return;
  phone.focus(field);
  const isNumber = /num|pad/.test(field.props.keyboardType);
  await (isNumber ? phone.type(field, '1') : phone.compose(field, 'nihao', '你好'));
  expect(phone.textIn(field)).toMatch(isNumber ? /1/ : /^[^a-z]*你好/);
  phone.blur(field);
}

/** Which makes it black. */
const hasNoColour = ({ props }: ViewNode) => props.color === 0;

const isButton = ({ props }: ViewNode) => props.accessibilityRole === 'button';

test('the pages of every entry module are checked', () => {
  expect(phone.entryModules()).toEqual(Object.keys(pages));
});

test.each(Object.entries(pages).flatMap(([module, names]) => names.map(page => [module, page])))(
  '%s opens %s',
  async (module, page) => {
    onTestFinished(await phone.openPage(module, page));
    await phone.pass(50);
    closeWaterMark();
    const showsMoreThanTitle = () => phone.fields().length > 0 || phone.find(isContent).length > 0;
    expect(await phone.pass(1000, showsMoreThanTitle)).toBe(true);
    // A page that lacks a parameter closes as soon as it may.
    await phone.pass(100);
    expect(showsMoreThanTitle()).toBe(true);
    // Lists draw further rows meanwhile, which have no place at first.
    await phone.pass(100, () => !phone.find(hasNoWidth).length);
    expect(phone.find(hasNoWidth).map(textOf), 'texts without a width').toEqual([]);
    if (phone.system === 'android') {
      expect(phone.find(hasMakersFont).map(textOf), "texts in the phone maker's font").toEqual([]);
      expect(phone.find(hasNoColour).map(textOf), 'texts without a colour').toEqual([]);
    }
    if (phone.fields().length === 0) return;
    for (const field of phone.fields()) await typeInto(field);
    phone.showKeyboard();
    onTestFinished(phone.hideKeyboard);
    await phone.pass(500);
    const hidden = [...phone.fields(), ...phone.find(isButton)].filter(staysBelowKeyboard);
    expect(hidden.map(textOf), 'fields and buttons under the keyboard').toEqual([]);
  },
);
