import { Component, type ReactNode } from 'react';
import { navigationRef, pop } from '../core/navigation/navigate';
import { AppManager } from '../core/session/AppManager';
import { Screen } from '../ui/errors/Screen';

type Props = { componentId: string; children: ReactNode };

/** Milliseconds. What has been there for longer could be used. */
const moment = 2000;

/** Shows the app's own page in place of a screen that can't be drawn. */
export class Guarded extends Component<Props, { failedAt: number }> {
  /** 0 while the screen is there. */
  override state = { failedAt: 0 };

  static getDerivedStateFromError = () => ({ failedAt: Date.now() });

  private triedAgainAt = 0;

  /**
   * Back to the screen below. Where there is none, this one is tried again. If that fails at once, what
   * it can't draw may be the member's own, and nobody could leave it.
   */
  leave = () => {
    const { componentId } = this.props;
    const isRoot = navigationRef.getRootState()?.routes[0]?.key === componentId;
    if (!isRoot) return pop(componentId);
    if (this.state.failedAt < this.triedAgainAt + moment) return void AppManager.logOut();
    this.triedAgainAt = Date.now();
    this.setState({ failedAt: 0 });
  };

  override render() {
    if (!this.state.failedAt) return this.props.children;
    return <Screen show code={null} callback={this.leave} />;
  }
}
