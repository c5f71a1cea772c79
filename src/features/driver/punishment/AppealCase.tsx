import { isEmpty } from '#/platform/functions';
import { StoredPhotos } from '#/shell/driver/photos/StoredPhotos';
import { ServerButtons } from '#/shell/driver/widgets/ServerButtons';
import type { ServerActionFields, ServerButton } from '#/shell/driver/widgets/serverRecords';
import { Countdown } from '#/ui/common/Countdown';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { Step, Steps } from '#/ui/common/Steps';
import type { AppealDetail } from './records';

interface Props {
  data: AppealDetail;
  onStepPress: (step: ServerActionFields) => void;
  onButtonPress: (button: ServerButton) => void;
}

/** The facts of a penalty, its evidence, its steps, and what can be done until the deadline. */
export function AppealCase({ data, onStepPress, onButtonPress }: Props) {
  const { header = {}, appealList = [], details = {}, nodeList = [], countDown = 0, opInfo } = data;
  return (
    <View style={styles.case}>
      {!isEmpty(header.content) && (
        <View style={styles.warning}>
          <Text style={styles.warningTitle}>{header.title}</Text>
          <Text style={styles.text}>{header.content}</Text>
        </View>
      )}
      <View style={styles.block}>
        {appealList.map(({ name, value }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: names may be equal
          <View key={place} style={styles.fact}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
      {!isEmpty(details.imagelist) && (
        <View style={styles.block}>
          <Text style={styles.bold}>{details.name}</Text>
          <Text style={styles.text}>{details.content}</Text>
          <StoredPhotos photos={details.imagelist} />
        </View>
      )}
      <View style={styles.block}>
        <Steps direction="vertical" active={0}>
          {[...nodeList].reverse().map((step, place) => (
            <Step
              // biome-ignore lint/suspicious/noArrayIndexKey: titles may be equal
              key={place}
              activeIcon="icon_check_outlined"
              rightSlot={
                <View style={styles.step}>
                  <View style={styles.stepTexts}>
                    <Text style={place === 0 ? styles.bold : styles.text}>{step.title}</Text>
                    <Text style={styles.text}>{step.opDate}</Text>
                  </View>
                  {!isEmpty(step.action_name) && (
                    <Text style={styles.stepAction} onPress={() => onStepPress(step)}>
                      {step.action_name}
                    </Text>
                  )}
                </View>
              }
            />
          ))}
        </Steps>
      </View>
      {countDown > 0 && (
        <View style={styles.block}>
          <View style={styles.deadline}>
            <Text style={styles.bold}>剩余处理时间</Text>
            <Countdown time={countDown} seperate={countdownUnits} styles={countdownStyles} />
          </View>
          <ServerButtons buttons={opInfo} onPress={onButtonPress} />
        </View>
      )}
    </View>
  );
}

const countdownUnits = { h: '时', m: '分', s: '秒' };
const countdownStyles = CStyleSheet.create({ seperatorText: { color: '$text_color' } });

/** What a step's circle and the paddings leave. */
const stepWidth = DEVICE_WIDTH - 92;

const styles = CStyleSheet.create({
  case: { gap: 8 },
  block: { gap: 12, padding: 16, backgroundColor: '$container_bg_color' },
  warning: { gap: 4, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: '#FFF8E1' },
  warningTitle: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: '$waiting_color' },
  fact: { flexDirection: 'row' },
  name: {
    width: 100,
    paddingRight: 8,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: '$text_color',
  },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: '$text_color' },
  bold: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: '$text_color' },
  text: { fontSize: 13, lineHeight: 18, color: '$text_color_secondary' },
  step: { width: stepWidth, flexDirection: 'row', gap: 12 },
  stepTexts: { flex: 1, gap: 4 },
  stepAction: {
    paddingBottom: 12,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: '$primary_color',
  },
  deadline: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
