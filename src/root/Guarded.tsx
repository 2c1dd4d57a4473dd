import { Component, type ReactNode } from 'react';
import { navigationRef, pop } from '../core/navigation/navigate';
import { Screen } from '../ui/errors/Screen';

type Props = { componentId: string; children: ReactNode };

/** Shows the app's own page in place of a screen that can't be drawn. */
export class Guarded extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  /** Back to the screen below. Where there is none, this one is tried again. */
  leave = () => {
    const { componentId } = this.props;
    const isRoot = navigationRef.getRootState()?.routes[0]?.key === componentId;
    if (isRoot) this.setState({ hasFailed: false });
    else pop(componentId);
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <Screen show code={null} callback={this.leave} />;
  }
}
