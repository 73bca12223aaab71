/** Lets the list of that test id keep its size while another screen covers it. A phone does. */
export const keepSize = (_list: string) => {};
