/** All that a screen needs for plain layout: boxes, buttons, texts and small controls. */
export * from './Back';
export * from './BtnOptions';
export * from './button-shells';
export * from './containers';
export * from './Error';
export * from './Link';
export * from './text';
