export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface DialogOptions {
  /** Whether the phone's back key or Escape closes the dialog without a button; the default. */
  cancelable?: boolean;
}

/** The system's own dialog. Without buttons it has one, "OK". Ends when the dialog is gone. */
export type ShowDialog = (
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: DialogOptions,
) => Promise<void>;
