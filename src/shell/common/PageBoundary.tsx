import { Component, type ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { on } from '#/platform/events';
import { CurrentPage, type PageNavigation, WayBack } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { goBack } from './pageNavigation';

interface PageBoundaryProps {
  navigation: PageNavigation;
  /** Hears of a page that failed while drawing. */
  onCrash: (navigation: PageNavigation, error: Error, componentStack: string) => void;
  children: ReactNode;
}

/** Keeps a page's failure to that page, and tells its components where they are. */
export class PageBoundary extends Component<PageBoundaryProps, { failed: boolean }> {
  override state = { failed: false };
  private stopListening?: () => void;

  static getDerivedStateFromError() {
    return { failed: true };
  }

  /** Whoever signs in again, as a crash may ask of him, gets another try. */
  override componentDidMount() {
    this.stopListening = on('SIGNED_IN', () => this.setState({ failed: false }));
  }

  override componentWillUnmount() {
    this.stopListening?.();
  }

  override componentDidCatch(error: Error, info: { componentStack?: string | null }) {
    this.props.onCrash(this.props.navigation, error, info.componentStack ?? '');
  }

  private readonly goBack = () => goBack(this.props.navigation);

  override render() {
    const { navigation, children } = this.props;
    if (!this.state.failed)
      return (
        <CurrentPage.Provider value={navigation}>
          <WayBack.Provider value={this.goBack}>{children}</WayBack.Provider>
        </CurrentPage.Provider>
      );
    return (
      <TouchableOpacity style={styles.failed} onPress={this.goBack}>
        <Text style={styles.text}>页面发生了错误，点击返回</Text>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ground },
  text: { fontSize: 14, color: colors.darkGrey },
});
