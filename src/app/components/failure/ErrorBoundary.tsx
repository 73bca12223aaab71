import { Component, type ReactNode } from 'react';
import { useDispatch } from 'react-redux';

import { sendCatchError } from '@dmrdev/valtry';

interface BoundaryProps {
  children: ReactNode;
  /** Stands in the place of what failed; `retry` draws that anew. */
  fallback: (retry: () => void) => ReactNode;
}

class Boundary extends Component<BoundaryProps & { onError: (error: unknown) => void }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}

/** An error while drawing costs only what lies inside, and is reported under the name of `place`. */
export function ErrorBoundary({ place, ...props }: BoundaryProps & { place: string }) {
  const dispatch = useDispatch();
  return (
    <Boundary {...props} onError={(error) => dispatch(sendCatchError(error, `Drawing ${place}`))} />
  );
}
