import { ImageBackground, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import type { CouponForm } from './CouponForm';
import { periodName } from './periods';

interface Props {
  forms: readonly CouponForm[];
  onChoose: (form: CouponForm) => void;
}

/** The last coupons that were made: a press fills in the same again. */
export const RecentForms = ({ forms, onChoose }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {forms.map((form, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same coupon may have been made twice
      <TouchableOpacity key={index} accessibilityRole="button" onPress={() => onChoose(form)}>
        <ImageBackground
          source={{ uri: imgUrl('icon/bg_coupon_s@2x', false) }}
          resizeMode="stretch"
          style={styles.ticket}
        >
          <View style={styles.worth}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
              <Text style={styles.sign}>¥</Text>
              {form.value}
            </Text>
            <Text style={styles.note}>(不含押金)</Text>
          </View>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {form.displayName}
            </Text>
            <Text numberOfLines={1} style={styles.text}>
              {form.description}
            </Text>
            <Text numberOfLines={1} style={styles.text}>
              {periodName(form.period)}
            </Text>
          </View>
        </ImageBackground>
      </TouchableOpacity>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { gap: 12, paddingHorizontal: 16 },
  ticket: { flexDirection: 'row', alignItems: 'center', width: 236, height: 76 },
  worth: { width: 80, alignItems: 'center', paddingHorizontal: 6 },
  amount: { fontSize: 24, fontWeight: 'bold', color: colors.red },
  sign: { fontSize: 14 },
  note: { fontSize: 10, color: colors.red },
  texts: { flex: 1, gap: 4, paddingHorizontal: 8 },
  name: { fontSize: 13, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 11, color: colors.grey },
});
