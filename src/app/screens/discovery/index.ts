export { BoostCard } from './boost/BoostCard';
export { Discovery } from './Discovery';
export { useHighlightInvitationContent } from './invitations/use-highlight-invitation-content';
export { ImageClip } from './photo/ImageClip';
export { PhotoImage } from './photo/PhotoImage';
