import { Component, useEffect, type ReactNode } from 'react';

interface Crash {
  error: unknown;
}

function FatalError({ error }: Crash) {
  // Not before the layout effects, in which the error reporter starts.
  useEffect(() => ErrorUtils.getGlobalHandler()(error, true), [error]);
  return null;
}

/**
 * React Native ends the app on a render error without telling the global handler, where the error
 * reporter listens. This takes the error there, to end the app as any other uncaught error does.
 */
export class RenderErrorBoundary extends Component<{ children: ReactNode }> {
  state: { crash?: Crash } = {};

  static getDerivedStateFromError(error: unknown) {
    return { crash: { error } };
  }

  render() {
    const { crash } = this.state;
    return crash ? <FatalError error={crash.error} /> : this.props.children;
  }
}
