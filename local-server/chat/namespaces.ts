/**
 * Gives the chat's XML namespaces one spelling, so that what Device builds and what it or
 * readStanza recognises are compared by the same strings.
 */
export const NS = {
  framing: 'urn:ietf:params:xml:ns:xmpp-framing',
  sasl: 'urn:ietf:params:xml:ns:xmpp-sasl',
  bind: 'urn:ietf:params:xml:ns:xmpp-bind',
  stanzas: 'urn:ietf:params:xml:ns:xmpp-stanzas',
  client: 'jabber:client',
  carbons: 'urn:xmpp:carbons:2',
  forward: 'urn:xmpp:forward:0',
  ping: 'urn:xmpp:ping',
  chatStates: 'http://jabber.org/protocol/chatstates',
  markers: 'urn:xmpp:chat-markers:0',
  events: 'http://jabber.org/protocol/pubsub#event',
  json: 'urn:xmpp:json:0',
} as const;
