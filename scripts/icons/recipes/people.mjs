/** People, faces and hands. */
export default ({
  phosphor,
  solid,
  material,
  awesome,
  join,
  cut,
  common,
  turn,
  line,
  arc,
  disc,
  rect,
  mirror,
  fit,
}) => {
  // Drawn on a canvas of 256 by 256, unlike the hand-drawn shapes here, most of which are about
  // 100 wide. That is why userLeft and userRight split it at 128, and userLines fits it into a box
  // before adding the bars.
  const user = solid('user');
  const heart = solid('heart');
  // Seven overlapping discs form the outline of the hair, and the bar fills the space between them
  // from y 30 to 44. In userHair they merge with the head before the face is cut out; the fringe
  // is taken from the face first, so that hair stays over the forehead.
  const curls = join(
    disc(24, 40, 12),
    disc(24, 24, 13),
    disc(36, 12, 13),
    disc(52, 8, 13),
    disc(67, 14, 13),
    disc(76, 27, 13),
    disc(76, 41, 11),
    rect(20, 30, 60, 14),
  );

  // Each key becomes the icon's name, and its place in this list doesn't matter. Overlapping
  // pieces need join, or an even-odd fill would leave holes; raisedHands may simply add strings,
  // as its hands end at y 60 and its cuffs start at 66. Arcs from -165 to -15 bulge upwards and
  // serve as shoulders: in man the top edge is 118 - 44 - 4.5 = 69.5, just under the head, which
  // ends at 68. In userHeart both heart boxes are centred on 206 54, and the larger one is cut
  // away to leave a gap around the smaller.
  return {
    baby: awesome('baby'),
    babyFace: solid('baby'),
    babyFaceRing: phosphor('baby'),
    child: join(
      fit(solid('baby'), 24, 0, 52, 52),
      line(13, [40, 66], [20, 84]),
      line(13, [60, 66], [80, 84]),
      'M37 57H63Q69 57 69 64L71 94H29L31 64Q31 57 37 57z',
      line(15, [41, 92], [40, 114]),
      line(15, [59, 92], [60, 114]),
    ),
    contactCard: phosphor('identification-card'),
    cyclist: awesome('person-biking'),
    faceCrying: awesome('face-sad-tear'),
    faceUnsure: material('emoticon-confused'),
    faceWink: solid('smiley-wink'),
    family: material('human-male-female-child'),
    figure: awesome('person'),
    figureApart: material('human-handsdown'),
    figureArmsUp: material('human-handsup'),
    figureDisc: awesome('universal-access'),
    girlBoy: awesome('children'),
    handHeart: awesome('hand-holding-heart'),
    headBar: join(
      cut(disc(50, 45, 45), disc(34, 40, 6.5), disc(66, 40, 6.5), arc(50, 44, 22, 8, 30, 150)),
      rect(6, 102, 88, 20, 10),
    ),
    hijab: join(
      cut(
        'M16 50A44 48 0 0 1 104 50C104 66 102 82 96 94C114 106 120 128 120 160H0C0 128 6 106 24 94C18 82 16 66 16 50z',
        disc(60, 54, 26, 32),
        disc(60, 112, 9),
      ),
      disc(60, 112, 4),
    ),
    identityCard: awesome('id-card'),
    man: join(
      cut(disc(50, 36, 26, 32), common(disc(50, 40, 19, 24), rect(20, 32, 60, 60))),
      arc(50, 118, 44, 9, -165, -15),
    ),
    woman: join(
      cut(
        'M16 70V38A34 36 0 0 1 84 38V70Q84 78 76 78H24Q16 78 16 70z',
        common(disc(50, 42, 20, 28), rect(20, 34, 60, 60)),
      ),
      arc(50, 128, 44, 9, -165, -15),
    ),
    pilgrim: join(
      cut(
        'M50 0C78 0 86 20 86 42C86 60 90 72 98 84C84 96 68 92 50 92C32 92 16 96 2 84C10 72 14 60 14 42C14 20 22 0 50 0z',
        disc(50, 44, 21, 27),
        'M8 22C30 14 70 14 92 22V29C70 21 30 21 8 29z',
      ),
      cut(
        'M0 146C0 124 2 108 8 98C30 102 70 102 92 98C98 108 100 124 100 146z',
        turn(rect(-40, 114, 180, 9), -28, 50, 120),
      ),
    ),
    prayingHands: solid('hands-praying'),
    prayingHandsOutline: phosphor('hands-praying'),
    raisedHands:
      fit(mirror(phosphor('hand-palm')), 0, 0, 46, 60) +
      fit(phosphor('hand-palm'), 54, 0, 46, 60) +
      cut(rect(9, 66, 28, 14, 4), rect(13, 70, 20, 6, 1)) +
      cut(rect(63, 66, 28, 14, 4), rect(67, 70, 20, 6, 1)),
    sexes: awesome('venus-mars'),
    student: awesome('user-graduate'),
    studentOutline: phosphor('student'),
    user: phosphor('user'),
    userCircle: phosphor('user-circle'),
    userFill: user,
    userHair: join(
      cut(
        join(disc(50, 44, 30, 36), curls),
        cut(disc(50, 48, 22, 26), 'M20 0H80V36C66 40 56 38 50 32C44 38 34 40 20 36z'),
      ),
      'M0 128C2 100 20 88 38 84Q50 92 62 84C80 88 98 100 100 128z',
    ),
    userHeart: join(cut(user, fit(heart, 160, 14, 92, 80)), fit(heart, 172, 24, 70, 60)),
    userLeft: common(user, rect(0, 0, 128, 256)),
    userRight: common(user, rect(128, 0, 128, 256)),
    userLines: join(
      fit(user, 0, 0, 90, 100),
      rect(104, 14, 56, 12, 6),
      rect(104, 44, 56, 12, 6),
      rect(104, 74, 36, 12, 6),
    ),
    userLock: awesome('user-lock'),
  };
};
