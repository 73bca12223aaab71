export { GenderForm } from './about-me/GenderForm';
export { OriginForm } from './about-me/OriginForm';
export { UsernameForm } from './about-me/UsernameForm';
export { SocialAuth } from './account/SocialAuth';
export { BirthdayForm } from './birthday/BirthdayForm';
export { CongratulationPromo } from './ending/CongratulationPromo';
export { FinishRegistration } from './ending/FinishRegistration';
export { SuccessSummary } from './ending/SuccessSummary';
export { CityForm } from './location/CityForm';
export { CountryForm } from './location/CountryForm';
export { LocationForm } from './location/LocationForm';
export { AddPhoto } from './photos/AddPhoto';
export { BlurPhotoDescription } from './photos/BlurPhotoDescription';
export { PreviewPhoto } from './photos/PreviewPhoto';
export { UploadPhotoRules } from './photos/UploadPhotoRules';
export { UploadPhotos } from './photos/UploadPhotos';
export { ConvertReligionForm } from './questions/ConvertReligionForm';
// Each asks the question of its own route.
export {
  ProfileQuestion as ChildrenAge,
  ProfileQuestion as Degree,
  ProfileQuestion as FamilyEconomicForm,
  ProfileQuestion as FamilyNonMarriageForm,
  ProfileQuestion as FeelPartnerHasChildren,
  ProfileQuestion as FirstDateFantasyForm,
  ProfileQuestion as HasChild,
  ProfileQuestion as HasChildWithPartner,
  ProfileQuestion as Marital,
  ProfileQuestion as PartnerPracticeSalatForm,
  ProfileQuestion as PilgrimageForm,
  ProfileQuestion as ReligiousPracticeForm,
  ProfileQuestion as SectForm,
  ProfileQuestion as VeilForm,
  Wedding,
} from './questions/ProfileQuestion';
export { Summary } from './questions/Summary';
export { Tall } from './questions/Tall';
export { WelcomeScreen } from './questions/WelcomeScreen';
