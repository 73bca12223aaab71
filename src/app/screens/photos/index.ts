export { BlurPhoto } from './BlurPhoto';
