/** Requests of `VindaraClient` by their own names, for the query cache. Most reject on failure. */
export { sendDataAppConsent } from './account/requests';
export { useAppConsentData } from './account/use-app-consent';
export {
  activateDeactiveAudioCall,
  feedbackCall,
  requestCall,
  updateNoticeCall,
} from './calls/requests';
export {
  deleteFilterRequest,
  getFiltersRequest,
  saveFilterRequest,
  updateFilterRequest,
} from './discovery/filter-requests';
export { countSearch } from './discovery/requests';
export { sendInvitation } from './invitations/requests';
export { getProfessions, postProfession, updateMyProfile } from './me/requests';
export { confirmSendPicture, ignorePicture } from './messages/ephemeral-requests';
export { getVoiceMessage } from './messages/requests';
export { searchCity } from './places/requests';
export { logoutService } from './session/requests';
