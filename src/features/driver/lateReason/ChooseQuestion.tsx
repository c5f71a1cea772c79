import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { Form } from '#/ui/common/forms';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { ReasonQuestion } from './questions';

interface ChooseQuestionProps {
  question: ReasonQuestion;
  /** Gets the option's place. */
  onPress: (option: number) => void;
  onInput: (text: string) => void;
}

/** A question with its options, or with room for a text. */
export function ChooseQuestion({ question, onPress, onInput }: ChooseQuestionProps) {
  const { type, name, value, infomation, selectInformation = [] } = question;
  const isChoice = type === 'textSelect';
  return (
    <View style={styles.question}>
      <View style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        {isChoice && !isEmpty(infomation) && (
          <TouchableOpacity
            accessibilityLabel="说明"
            hitSlop={16}
            onPress={() => nativeBridge.showToast(infomation, 'info', 1.5)}
          >
            <CommonIcon name="ic_help" size={12} color="$text_color_sub" />
          </TouchableOpacity>
        )}
      </View>
      {isChoice ? (
        <View style={styles.options}>
          {selectInformation.map((option, place) => {
            const selected = option.status === 'selected';
            return (
              <View key={option.key} style={styles.place}>
                <TouchableOpacity
                  accessibilityRole="button"
                  accessibilityState={{ selected }}
                  style={[styles.option, selected && styles.selected]}
                  onPress={() => onPress(place)}
                >
                  <Text style={[styles.label, selected && styles.selectedLabel]}>{option.name}</Text>
                </TouchableOpacity>
              </View>
            );
          })}
        </View>
      ) : (
        <Form.TextArea
          showIcon={false}
          maxLength={150}
          placeholder="请输入"
          value={value}
          onGetText={onInput}
        />
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  question: { padding: 12, gap: 12, backgroundColor: '$container_bg_color' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  options: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { width: '33.33%', padding: 4 },
  option: {
    flex: 1,
    minHeight: 36,
    paddingHorizontal: 4,
    paddingVertical: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '$border_color',
  },
  selected: { borderColor: '$primary_color' },
  label: { fontSize: '$font_size_sm', color: '$text_color_secondary', textAlign: 'center' },
  selectedLabel: { color: '$primary_color' },
});
