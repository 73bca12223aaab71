export * from './ButtonIcon';
export * from './ButtonLoading';
export * from './CircleButton';
export * from './DoubleClickButton';
export * from './FilterButton';
export * from './TwoButtonSubmit';
