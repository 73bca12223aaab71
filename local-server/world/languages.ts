/** Spoken languages, with the country whose flag stands for each. */
const codes =
  'ar:SA en:GB fr:FR tr:TR ur:PK bn:BD id:ID ms:MY fa:IR ps:AF de:DE es:ES it:IT nl:NL pt:PT ' +
  'ru:RU zgh:MA ku:IQ so:SO sw:TZ ha:NG wo:SN ff:GN bm:ML am:ET ti:ER sq:AL bs:BA hi:IN pa:PK ' +
  'ta:LK ml:IN gu:IN az:AZ kk:KZ uz:UZ ky:KG tg:TJ tk:TM zh:CN ja:JP ko:KR sv:SE no:NO da:DK ' +
  'fi:FI pl:PL el:GR ro:RO hu:HU cs:CZ uk:UA bg:BG sr:RS hr:HR th:TH vi:VN tl:PH yo:NG ar-MA:MA';

/**
 * Ids are positions counted from 1: ar is 1, en is 2. New entries belong at the end, since one in
 * the middle would shift the ids after it.
 */
export const spokenLanguages = codes.split(' ').map((entry, index) => {
  const [code, country] = entry.split(':');
  return { id: index + 1, code, country };
});

/**
 * 0 can mean an unknown code because ids start at 1.
 */
export const languageId = (code: string) =>
  spokenLanguages.find((language) => language.code === code)?.id ?? 0;
