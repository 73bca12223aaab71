export { Contact } from './Contact';
export { ContactService } from './ContactService';
