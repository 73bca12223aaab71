import type { ReactNode } from 'react';

/** The package's own types for browsers forget that most elements have children. */
declare module 'react-native-svg/lib/typescript/web/types' {
  interface BaseProps {
    children?: ReactNode;
  }
}
