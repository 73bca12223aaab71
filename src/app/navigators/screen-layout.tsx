import { useIsFocused } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';

import { ErrorBoundary } from '@/app/components/failure/ErrorBoundary';
import { Failure } from '@/app/components/failure/Failure';
import { ScreenFrame } from '@/platform/screen-frame';

interface ScreenLayoutProps {
  children: ReactElement;
  route: { name: string };
  navigation: { canGoBack(): boolean; goBack(): void };
}

const Frame = ({ children }: { children: ReactNode }) => (
  <ScreenFrame isShown={useIsFocused()}>{children}</ScreenFrame>
);

/** For all navigators. A browser would build the header that isn't shown: so there is none. */
export const noHeader = { headerShown: false, header: () => null };

/** Around each screen of each navigator: one that can't be drawn leaves the others alone. */
export const screenLayout = ({ children, route, navigation }: ScreenLayoutProps) => (
  <Frame>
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
  </Frame>
);
