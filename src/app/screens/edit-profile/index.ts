export { EditMyProfile } from './EditMyProfile';
export { EditCriteria, EditProfile } from './single-screens';
