export { BoostModal, BuyBackModal, BuyIncognitoModeModal, BuySuperInvitationModal } from './sheets';
