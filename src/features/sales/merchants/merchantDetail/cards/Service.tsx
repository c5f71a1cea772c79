import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Timeline } from '#/ui/sales/Timeline';

interface ServiceStep {
  time: string;
  /** Who has served the merchant, and as what. */
  person: string;
  role?: string;
  /** How, and what for. */
  way?: string;
  purpose?: string;
}

/** The latest steps that are shown. */
const SHOWN = 7;

/** How a merchant was served on a day. */
export const Service = ({ date, services }: { date: string; services: readonly ServiceStep[] }) =>
  services.length > 0 && (
    <View style={styles.day}>
      <Text style={styles.date}>{date}</Text>
      <Timeline
        rows={services.slice(0, SHOWN).map(({ time, person, role, way = '', purpose }) => ({
          left: [
            <Text key={time} style={styles.time}>
              {time}
            </Text>,
          ],
          right: [
            <Text key={time} style={styles.step}>
              {`${person}${role ? `（${role}）` : ''}${way}`}
              <Text style={styles.purpose}>{purpose}</Text>
            </Text>,
          ],
        }))}
      />
    </View>
  );

interface HeaderProps {
  title: string;
  /** What the two colours of the bars below mean. */
  subTitle1: string;
  subTitle2: string;
}

export const ServiceHeader = ({ title, subTitle1, subTitle2 }: HeaderProps) => (
  <View style={styles.header}>
    <Text style={styles.title}>{title}</Text>
    {[
      [subTitle1, '#83ABFA'],
      [subTitle2, colors.blue],
    ].map(([name, backgroundColor]) => (
      <View key={backgroundColor} style={styles.key}>
        <View style={[styles.bar, { backgroundColor }]} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  day: { gap: 12 },
  date: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  time: { fontSize: 14, color: colors.grey },
  step: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  purpose: { color: colors.blue },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { fontSize: 14, color: colors.grey },
  key: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bar: { width: 11, height: 3, borderRadius: 2 },
  name: { fontSize: 12, color: colors.darkGrey },
});
