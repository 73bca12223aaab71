const PORTRAITS = {
  man: require('../../../../assets/images/avatar-man.png'),
  woman: require('../../../../assets/images/avatar-woman.png'),
  hijab: require('../../../../assets/images/avatar-woman-hijab.png'),
};

/** What stands for the photo of a member who has none. */
export function getPortrait(entity?: number | string | null, isHijab?: boolean) {
  const name = Number(entity) !== 2 ? 'man' : isHijab ? 'hijab' : 'woman';
  return { name, source: PORTRAITS[name] as number };
}
