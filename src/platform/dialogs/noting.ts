type Note = () => () => void;

/** Called when a dialog opens; gives what is called when it has gone. */
export let noteDialog: Note = () => () => {};

/** The app keeps a list of all that lies over its screens. */
export const noteDialogs = (note: Note) => {
  noteDialog = note;
};
