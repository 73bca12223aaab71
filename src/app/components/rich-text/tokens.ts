export interface Piece {
  text: string;
  kind: 'regular' | 'bold' | 'break';
}

const TOKEN = /(<b>|<\/b>|<br\/>|<br>)/;

/** Bold is the piece right after "<b>", up to the next token of any kind. */
export function splitAtTokens(text: string): Piece[] {
  const pieces = text.split(TOKEN).filter(Boolean);
  return pieces.flatMap((piece, i): Piece[] => {
    if (piece === '<b>' || piece === '</b>') return [];
    if (TOKEN.test(piece)) return [{ text: '\n', kind: 'break' }];
    return [{ text: piece, kind: pieces[i - 1] === '<b>' ? 'bold' : 'regular' }];
  });
}
