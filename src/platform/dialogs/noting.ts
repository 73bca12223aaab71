/** What the system shows above the app. */
export interface SystemWindow {
  kind: 'dialog' | 'screen';
  close?: () => void;
}

type Note = (window: SystemWindow) => () => void;

/** Called when one opens; gives what is called when it has gone. */
export let noteWindow: Note = () => () => {};

/** The app keeps a list of all that lies over its screens. */
export const noteSystemWindows = (note: Note) => {
  noteWindow = note;
};
