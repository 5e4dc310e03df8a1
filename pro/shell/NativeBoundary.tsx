import { Component, type ReactNode } from 'react';

export interface NativeBoundaryProps {
  children: ReactNode;
  onFail: (reason: unknown) => void;
}

/** Around one screen: when it can't be drawn, only its own place empties. */
export class NativeBoundary extends Component<NativeBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(reason: unknown) {
    this.props.onFail(reason);
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
