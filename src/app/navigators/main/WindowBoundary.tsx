import type { ReactNode } from 'react';

import { ErrorBoundary } from '@/app/components/failure/ErrorBoundary';
import { Failure } from '@/app/components/failure/Failure';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';

interface WindowBoundaryProps {
  place: string;
  visible: boolean;
  onDismiss: () => void;
  children: ReactNode;
}

/** Around a window that lies over all screens: where it fails a sheet says so, and they stay. */
export const WindowBoundary = ({ place, children, ...window }: WindowBoundaryProps) => (
  <ErrorBoundary
    fallback={(retry) => (
      <BottomModal {...window} showClose>
        <Failure onRetry={retry} />
      </BottomModal>
    )}
    place={place}
  >
    {children}
  </ErrorBoundary>
);
