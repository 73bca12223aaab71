/** Ids come as numbers or as texts, from the server, from links and from the device's storage. */
export type Id = number | string;
type MaybeId = Id | null | undefined;

/** Whether both name the same record: 5 and "5" do. Two that are absent are not the same. */
export const sameId = (one: MaybeId, other: MaybeId) =>
  Boolean(one) && String(one) === String(other);

interface WithId {
  uuid?: MaybeId;
}

/** A test for records of one member. */
export const isMember = (uuid: MaybeId) => (member: WithId | null | undefined) =>
  sameId(member?.uuid, uuid);
