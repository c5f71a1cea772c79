import { StyleSheet } from 'react-native';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { colors } from '../../common/theme/colors';
import { Header, type HeaderProps } from './Header';

export interface PageHeaderProps extends HeaderProps {
  /** White on black, from clock and battery on. */
  dark?: boolean;
  /** White and without a line: what stands below belongs to it. */
  white?: boolean;
}

/** The title bar of most sales pages. A style of the caller takes the place of its grey. */
export const PageHeader = ({ dark = false, white = false, ...header }: PageHeaderProps) =>
  dark ? (
    <>
      <LightStatusBar />
      <Header
        arrow="icon/back_white"
        {...header}
        style={[styles.night, header.style]}
        styles={{ headerContent: styles.title, link: styles.link, ...header.styles }}
      />
    </>
  ) : (
    <Header {...header} style={header.style ?? (white ? styles.white : styles.grey)} />
  );

const styles = StyleSheet.create({
  grey: { backgroundColor: colors.ground },
  white: { borderBottomWidth: 0, backgroundColor: colors.white },
  night: { borderBottomWidth: 0, backgroundColor: colors.night },
  link: { color: colors.white },
  title: { textAlign: 'center', fontSize: 18, fontWeight: 'bold', color: colors.white },
});
