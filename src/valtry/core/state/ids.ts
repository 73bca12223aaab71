type Id = number | string | null | undefined;

/** Ids come as text or as number, some with letters; two that are absent are not the same. */
export const sameId = (one: Id, other: Id) => Boolean(one) && String(one) === String(other);

interface WithId {
  uuid?: Id;
}

/** A test for records of one member. */
export const isMember = (uuid: Id) => (member: WithId | null | undefined) =>
  sameId(member?.uuid, uuid);
