export const CARBONS = 'urn:xmpp:carbons:2';
export const CHAT_STATES = 'http://jabber.org/protocol/chatstates';
export const MARKERS = 'urn:xmpp:chat-markers:0';
