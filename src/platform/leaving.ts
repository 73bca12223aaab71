/** A phone asks for the camera first, and shows a picker or a page once our own window has gone. */
export const opensOnlyInPress: boolean = false;

/** A phone always tells how its camera and its library were left. */
export const onBackInApp = (_listener: () => void) => () => {};
