import { Component, type ReactNode } from 'react';
import { navigationRef, pop } from '../core/navigation/navigate';
import { AppManager } from '../core/session/AppManager';
import { Screen } from '../ui/errors/Screen';

type Props = { componentId: string; children: ReactNode };

/** Shows the app's own page in place of a screen that can't be drawn. */
export class Guarded extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  private hasTriedAgain = false;

  /**
   * Back to the screen below. Where there is none, this one is tried again, once: what it can't draw
   * may be the member's own, and nobody could leave it.
   */
  leave = () => {
    const { componentId } = this.props;
    const isRoot = navigationRef.getRootState()?.routes[0]?.key === componentId;
    if (!isRoot) return pop(componentId);
    if (this.hasTriedAgain) return void AppManager.logOut();
    this.hasTriedAgain = true;
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <Screen show code={null} callback={this.leave} />;
  }
}
