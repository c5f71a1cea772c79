/*
 * Holds the looks of the centred card, its buttons and the fields of a prompt. ModalCard lays
 * these styles in arrays, where a later one wins: lastButton takes away the right border that
 * buttonWrapH has just given, and operationContainer sets the card's top padding of 32 to 0 for a
 * list without a title. The card and its body may both shrink, so that under the card's height
 * limit a long body gives way and the buttons keep their place.
 */
import { CStyleSheet } from '../primitives';

/**
 * Neighbouring fields share a line: inputWrapper has no top border and inputFirst adds one, so
 * three fields below each other show four horizontal lines instead of six.
 */
const { hairlineWidth } = CStyleSheet;

/** The card in the centre of the screen. */
export const modalStyles = CStyleSheet.create({
  innerContainer: {
    flexShrink: 1,
    width: 286,
    paddingTop: 32,
    borderRadius: '$borderRadius_m',
    overflow: 'hidden',
    backgroundColor: '$container_bg_color',
  },
  header: { fontSize: '$font_size_md', color: '$text_color', textAlign: 'center', marginHorizontal: 16 },
  body: { flexShrink: 1, padding: 16, paddingTop: 0 },
  closeWrap: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Lower lines would cut the sign off on iPhones.
  close: { marginVertical: -6, fontSize: 42, fontWeight: '200', color: '$text_color_hint', lineHeight: 42 },

  buttonGroupH: { flexDirection: 'row' },
  buttonGroupV: {},
  buttonWrapH: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: '$border_color',
    borderTopWidth: hairlineWidth,
    borderRightWidth: hairlineWidth,
  },
  buttonWrapV: { borderColor: '$border_color', borderTopWidth: hairlineWidth, paddingVertical: 11 },
  lastButton: { borderRightWidth: 0 },
  buttonText: { textAlign: 'center', color: '$text_color_sub', fontSize: '$font_size_md' },
  defaultLabel: { color: '$text_color' },

  operationContainer: { paddingTop: 0 },
  operationBody: { paddingBottom: 0, paddingHorizontal: 0 },
  buttonTextOperation: { color: '$primary_color', textAlign: 'left', marginHorizontal: 15 },
});

/** The message and the fields in the card of a prompt. */
export const promptStyles = CStyleSheet.create({
  message: { marginTop: 16, color: '$text_color_sub', fontSize: '$font_size', textAlign: 'center' },
  inputGroup: { marginTop: 12, flexDirection: 'column', alignSelf: 'stretch' },
  inputWrapper: { borderWidth: hairlineWidth, borderTopWidth: 0, borderColor: '$border_color' },
  input: { height: 36, fontSize: '$font_size', paddingHorizontal: 8, paddingVertical: 0 },
  inputFirst: { borderTopWidth: hairlineWidth, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  inputLast: { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
});
