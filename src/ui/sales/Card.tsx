import { createContext, isValidElement, type ReactElement, useContext } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { isEmpty } from '../../platform/functions';
import { type StyleOverrides, type Theme, useStyles } from '../common/theme/plainStyles';

interface CardLook {
  /** No space beside the body. */
  full?: boolean;
  /** They also count for the card's header and body. */
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

const Look = createContext<CardLook>({});

/** A white section of a page, made of a `Card.Header` and a `Card.Body`. */
function Section({ full = false, styles: overrides, style, ...rest }: CardLook & ViewProps) {
  const styles = useStyles(createStyles, overrides);
  return (
    <Look.Provider value={{ full, styles: overrides }}>
      <View {...rest} style={[styles.card, style]} />
    </Look.Provider>
  );
}

interface HeaderProps extends ViewProps {
  title?: string | ReactElement;
  /** At the right end. */
  extra?: string | ReactElement;
}

function Header({ title, extra, style, ...rest }: HeaderProps) {
  const styles = useStyles(createStyles, useContext(Look).styles);
  return (
    <View {...rest} style={[styles.headerWrap, style]}>
      <View style={styles.headerTitle}>
        {isValidElement(title) ? (
          <View style={own.title}>{title}</View>
        ) : (
          !isEmpty(title) && <Text style={styles.headerContent}>{title}</Text>
        )}
      </View>
      {isValidElement(extra) ? (
        <View>{extra}</View>
      ) : (
        !isEmpty(extra) && <Text style={styles.headerExtra}>{extra}</Text>
      )}
    </View>
  );
}

function Body({ style, ...rest }: ViewProps) {
  const { full, styles: overrides } = useContext(Look);
  const styles = useStyles(createStyles, overrides);
  return <View {...rest} style={[styles.body, full && styles.full, style]} />;
}

export const Card = Object.assign(Section, { Header, Body });

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'column',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: theme.$border_color_secondary,
      backgroundColor: theme.$fill_base,
    },
    headerWrap: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 49,
      paddingHorizontal: theme.$v_spacing_lg,
    },
    headerTitle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    headerContent: {
      flex: 1,
      fontSize: theme.$font_size_base,
      fontWeight: 'bold',
      color: theme.$color_text_base,
    },
    headerExtra: {
      flex: 1,
      fontSize: theme.$font_size_base,
      color: theme.$global_base,
      textAlign: 'right',
    },
    body: { flexGrow: 1, paddingHorizontal: theme.$v_spacing_lg, paddingBottom: 24 },
    full: { paddingHorizontal: 0, paddingTop: 0 },
  });

const own = StyleSheet.create({ title: { flex: 1 } });
