import type { ReactElement } from 'react';

import { ErrorBoundary } from '@/app/components/failure/ErrorBoundary';
import { Failure } from '@/app/components/failure/Failure';

interface ScreenLayoutProps {
  children: ReactElement;
  route: { name: string };
  navigation: { canGoBack(): boolean; goBack(): void };
}

/** Around each screen of each navigator: one that can't be drawn leaves the others alone. */
export const screenLayout = ({ children, route, navigation }: ScreenLayoutProps) => (
  <ErrorBoundary
    place={route.name}
    fallback={(retry) => (
      <Failure
        onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}
        onRetry={retry}
      />
    )}
  >
    {children}
  </ErrorBoundary>
);
