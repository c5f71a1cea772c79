import { Component, type ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { PageNavigation } from '#/platform/navigation';
import { goBack } from './pageNavigation';

export interface PageBoundaryProps {
  navigation: PageNavigation;
  /** Hears of a page that failed while drawing. */
  onCrash: (navigation: PageNavigation, error: Error, componentStack: string) => void;
  children: ReactNode;
}

/** Keeps a page's failure to that page. */
export class PageBoundary extends Component<PageBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error, info: { componentStack?: string | null }) {
    this.props.onCrash(this.props.navigation, error, info.componentStack ?? '');
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <TouchableOpacity style={styles.failed} onPress={() => goBack(this.props.navigation)}>
        <Text style={styles.text}>页面发生了错误，点击返回</Text>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: '#666666' },
});
