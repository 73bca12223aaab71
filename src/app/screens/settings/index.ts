export { ChangeEmail } from './account/ChangeEmail';
export { ChangeFirstname } from './account/ChangeFirstname';
export { EmailDuplicated } from './account/EmailDuplicated';
export { TutorChaperone } from './chaperone/TutorChaperone';
export { DarkMode } from './DarkMode';
export { SettingNotification } from './notifications/SettingNotification';
export { Settings } from './Settings';
