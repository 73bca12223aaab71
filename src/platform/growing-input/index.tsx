/** With `multiline` it is as high as its text, between `minHeight` and `maxHeight` of its style. */
export { TextInput as GrowingInput } from 'react-native';
