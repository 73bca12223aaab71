export { AnimatedRocket } from './AnimatedRocket';
export { LoadingMaterialIndicator } from './LoadingMaterialIndicator';
export { LoadingOverlay } from './LoadingOverlay';
export * from './placeholders';
export { ProgressBar } from './ProgressBar';
export { PulsingDots } from './PulsingDots';
export { Skeleton } from './Skeleton';
