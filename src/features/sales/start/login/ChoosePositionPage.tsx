/*
 * Shows the positions of the signed-in user as radio cards and starts the work in the one he
 * confirms. The list is taken from the session once, when the page is created, and the state holds
 * only an index into it. Confirming hands the position at that index to saveRole, while the title
 * bar and the back key share one way out that decides between the page below and the login.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { same } from '#/platform/functions';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { PageBase } from '#/shell/sales/PageBase';
import { isAtWork, type Position, sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { DarkPage } from '../../blocks/DarkPage';
import { GreenButton } from './GreenButton';
import { saveRole } from './saveRole';

/**
 * Compared through same() and not by reference, as the current position and the list are separate
 * parts of the session.
 */
const isCurrent = ({ position_id }: Position) => same(position_id, sessionInfo.app.position_id);

interface Params {
  loginTag?: boolean;
}

/** Lets a salesperson choose in which of his positions he works. */
export default class ChoosePositionPage extends PageBase<Params, { selected: number }> {
  /** Never those that a parameter names: a link or a message may bring it. */
  private readonly positions = sessionInfo.app.roleList ?? [];

  /**
   * The field above has to be set first, as this initializer reads it. findIndex gives -1 when no
   * position is the current one, and Math.max turns that into 0, so the first card is marked.
   */
  override state = { selected: Math.max(0, this.positions.findIndex(isCurrent)) };

  override componentDidMount() {
    nativeBridge.supportPan(false);
    // The back key takes the same way as the arrow in the title bar.
    this.whenBackPressed(this.leave);
  }

  private readonly leave = () => {
    // After a face check that was given up there is no page to go back to.
    if (this.params?.loginTag) {
      nativeBridge.showLogin();
      return;
    }
    // Counted before goBack, which changes the routes. With one visible route there was no page of
    // this navigator below.
    const isAlone = navigatorRegistry.visibleRoutes()?.routes.length === 1;
    this.goBack();
    // The host had signed him in. What lies below may belong to another user.
    if (isAlone && !isAtWork()) navigatorRegistry.showLogin();
  };

  /**
   * The index is read at the press, so the last choice counts. With an empty list the position is
   * undefined, and saveRole answers with a toast instead of starting.
   */
  private readonly confirm = submitOnce(() => saveRole(this.positions[this.state.selected]));

  override render() {
    const { selected } = this.state;
    return (
      <DarkPage isWhole title="选择岗位" onBack={this.leave}>
        <ScrollView contentContainerStyle={styles.content}>
          {this.positions.map(({ position_id, role_name, org_path_name }, index) => (
            <TouchableOpacity
              key={position_id}
              accessibilityRole="radio"
              accessibilityState={{ checked: index === selected }}
              activeOpacity={0.9}
              style={styles.card}
              onPress={() => this.setState({ selected: index })}
            >
              <View style={[styles.marker, index === selected && styles.selected]} />
              <View style={styles.texts}>
                <Text style={styles.name}>{role_name}</Text>
                <Text style={styles.path}>{org_path_name}</Text>
              </View>
            </TouchableOpacity>
          ))}
          <GreenButton label="确定" onPress={this.confirm} />
        </ScrollView>
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 34 },
  card: {
    flexDirection: 'row',
    marginBottom: 10,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  marker: { width: 6, backgroundColor: colors.white },
  selected: { backgroundColor: colors.blue },
  texts: { flex: 1, paddingVertical: 16, paddingHorizontal: 12 },
  name: { marginBottom: 6, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  path: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
