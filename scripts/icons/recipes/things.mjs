/** Things, places and symbols. */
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
  ring,
  polygon,
  fit,
  text,
  mirror,
  stretch,
}) => {
  // Comes on a canvas of 256 by 256: a rectangle 128 wide gives half of it, and fit must bring it
  // down before it joins shapes drawn on 100.
  const heart = solid('heart');
  // Has a hole in its head, which pinSolid closes with a disc in the same 256 units.
  const pin = solid('map-pin');
  const star = solid('star');
  // The word goes in whole and without spacing: letters laid out one by one would not join, and
  // extra spacing would pull the joined ones apart.
  const arabic = text(
    '@expo-google-fonts/noto-kufi-arabic/700Bold/NotoKufiArabic_700Bold.ttf',
    'حلال',
  );
  // The 40 is in font units and shrinks with the letters when fit scales them.
  const letters = (words) =>
    text('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf', words, 40);
  const gif = letters('GIF');
  // The letters are holes. Their box is centred on 50 41, the middle of the 100 by 82 label.
  const gifBox = cut(rect(0, 0, 100, 82, 18), fit(gif, 14, 24, 72, 34));
  // gifBoxNotched fits this twice about nearly the same centre and cuts just the difference, a
  // thin outline, from the label. The triangle inside stays as part of the label, so nothing of it
  // shows beyond the label's edge.
  const warning = solid('warning');
  // Four points at the middles of the sides of a 100 by 100 box, with edges that curve in towards
  // the centre.
  const sparkle = 'M50 0C53 32 68 47 100 50C68 53 53 68 50 100C47 68 32 53 0 50C32 47 47 32 50 0z';
  // The first ring is centred on x 34 and the second on right. With 74 the centres are 40 apart,
  // so the rings, each 64 across, overlap by 24. They are merged, not cut, so the crossings stay
  // filled. The stone's tip at y 38 lies within the first band, which starts at 36, and so the two
  // hold together.
  const rings = (width, right) =>
    join(
      ring(34, 68, 32, width),
      ring(right, 68, 32, width),
      polygon([18, 20], [25, 8], [43, 8], [50, 20], [34, 38]),
    );
  // The rocket's parts share one upright drawing with its axis at x 50. They are turned by 45
  // degrees only once combined, so a change to one part must be made in upright coordinates.
  const hull = 'M50 0C76 18 82 44 74 72H26C18 44 24 18 50 0z';
  // The two fins mirror each other about x 50: each x on the left is 100 minus the one on the
  // right, such as 8 and 92. They reach into the hull, so join melts them into it; rocketSkew cuts
  // the hull away from them instead.
  const fins = join('M25 42C8 52 4 66 8 88L30 70z', 'M75 42C92 52 96 66 92 88L70 70z');
  // Starts at y 78, while the hull ends at 72, so a gap of 6 keeps the flame a piece of its own.
  const flame = 'M50 78C62 90 60 102 50 116C40 102 38 90 50 78z';

  // Pieces are added as plain strings where they stay apart, as in kaaba and bookStand, and go
  // through join where they touch. Shapes cut from a shape that is itself cut away stay filled, as
  // the inner arch in prayerMat does. Degrees run clockwise from three o'clock: groundRing goes
  // from -50 to 230 and so leaves 80 degrees open at the top, then is flattened to 0.42 of its
  // height. A large radius makes a nearly flat curve: the hat brim in incognito peaks at 204 - 164
  // = 40, right where the hat ends.
  return {
    apple: awesome('apple', 'brands'),
    ballPin: awesome('map-pin'),
    bird: awesome('dove'),
    book: solid('book'),
    bookMoon: awesome('book-quran'),
    bookStand:
      polygon([2, 10], [46, 26], [46, 62], [2, 46]) +
      polygon([98, 10], [54, 26], [54, 62], [98, 46]) +
      join(line(8, [20, 60], [78, 96]), line(8, [80, 60], [22, 96])),
    briefcase: solid('briefcase'),
    bulb: solid('lightbulb'),
    cakeCandle: solid('cake'),
    cakeCandles: awesome('cake-candles'),
    cakePlate: join(fit(awesome('cake-candles'), 10, 0, 80, 80), rect(0, 82, 100, 8, 4)),
    calendarMoon: cut(
      solid('calendar-blank'),
      fit(solid('moon'), 76, 112, 84, 84),
      fit(sparkle, 138, 104, 40, 40),
    ),
    cap: mirror(solid('graduation-cap')),
    cigarette: phosphor('cigarette'),
    cigaretteBars: awesome('smoking'),
    crescent: solid('moon'),
    crescentOutline: phosphor('moon'),
    crescentStar: awesome('star-and-crescent'),
    crown: solid('crown-simple'),
    crownBar: join(fit(solid('crown-simple'), 0, 0, 100, 76), rect(12, 84, 76, 12, 6)),
    crownBase: rect(0, 0, 100, 14, 7),
    deskGlobe: solid('globe-stand'),
    discPin: join(disc(50, 50, 50), polygon([38, 90], [62, 90], [53, 205], [47, 205])),
    earth: awesome('earth-europe'),
    earthRing: phosphor('globe-hemisphere-west'),
    facebookF: awesome('facebook-f', 'brands'),
    flame: phosphor('flame'),
    forkKnife: awesome('utensils'),
    gemRing: material('ring'),
    gifBox,
    // A thin gap keeps the warning triangle apart from the label, which is as pale in the dark.
    gifBoxNotched: cut(
      gifBox,
      cut(fit(warning, 64, 44.5, 47, 43.5), fit(warning, 68, 48, 38.9, 36.1)),
    ),
    gifFrame: join(cut(rect(0, 0, 100, 80, 14), rect(8, 8, 84, 64, 7)), fit(gif, 18, 24, 64, 32)),
    groundRing: stretch(arc(50, 50, 46, 12, -50, 230), 1, 0.42),
    halalDisc: cut(disc(50, 50, 50), fit(arabic, 18, 22, 64, 56)),
    handset: solid('phone'),
    handsetArc: join(solid('phone'), arc(150, 106, 50, 16, -80, -10)),
    handsetArcs: solid('phone-call'),
    handsetBars: solid('phone-pause'),
    handsetCross: solid('phone-x'),
    handsetDown: solid('phone-disconnect'),
    handsetIn: solid('phone-incoming'),
    handsetOut: solid('phone-outgoing'),
    handsetOutlineCross: phosphor('phone-x'),
    handsetOutlinePlus: phosphor('phone-plus'),
    heart,
    heartHalf: join(phosphor('heart'), common(heart, rect(0, 0, 128, 256))),
    heartLeft: common(heart, rect(0, 0, 128, 256)),
    heartRight: common(heart, rect(128, 0, 128, 256)),
    heartOutline: phosphor('heart'),
    heartRing: join(ring(50, 50, 50, 8), fit(heart, 26, 28, 48, 46)),
    hexagon: solid('hexagon'),
    houseDoor: solid('house'),
    incognito: join(
      'M26 40L32 8Q33 2 39 2H61Q67 2 68 8L74 40z',
      arc(50, 204, 164, 9, -107, -73),
      disc(26, 74, 18),
      disc(74, 74, 18),
      arc(50, 80, 13, 6, -150, -30),
    ),
    incognitoPinched: solid('detective'),
    kaaba:
      polygon([50, 0], [96, 22], [50, 44], [4, 22]) +
      polygon([2, 29], [46, 50], [46, 62], [2, 41]) +
      polygon([98, 29], [54, 50], [54, 62], [98, 41]) +
      polygon([2, 48], [46, 69], [46, 112], [2, 90]) +
      cut(
        polygon([98, 48], [54, 69], [54, 112], [98, 90]),
        polygon([82, 66], [68, 73], [68, 105], [82, 98]),
      ),
    key: turn(solid('key'), 180),
    keyholeDisc: solid('keyhole'),
    lock: phosphor('lock'),
    lockDot: solid('lock'),
    lockDotOutline: phosphor('lock'),
    lockKeyhole: solid('lock-key'),
    lockSlot: cut(solid('lock-simple'), rect(120, 126, 16, 52, 8)),
    luggageCart: awesome('cart-flatbed-suitcase'),
    map: solid('map-trifold'),
    mosque: join(
      cut(disc(50, 9, 10), disc(55, 5, 9)),
      rect(47, 17, 6, 16),
      'M16 68C16 42 50 46 50 28C50 46 84 42 84 68z',
      cut(rect(8, 74, 84, 42, 4), 'M38 117V98C38 88 50 90 50 82C50 90 62 88 62 98V117z'),
    ),
    notepad: solid('notepad'),
    officeShield: awesome('building-shield'),
    pencilRuler: solid('pencil-ruler'),
    pin: phosphor('map-pin-simple'),
    pinHole: pin,
    pinOnBar: solid('map-pin-line'),
    pinPlus: solid('map-pin-plus'),
    pinRing: phosphor('map-pin'),
    pinSolid: join(pin, disc(128, 104, 40)),
    pram: solid('baby-carriage'),
    prayerMat: join(
      cut(rect(4, 2, 112, 24, 12), disc(16, 14, 5)),
      cut(
        polygon([16, 28], [104, 28], [118, 92], [2, 92]),
        cut(
          'M32 84L37 58C44 50 54 50 60 34C66 50 76 50 83 58L88 84z',
          'M44 84L47 64C50 58 56 56 60 50C64 56 70 58 73 64L76 84z',
        ),
      ),
      ...[4, 21, 38, 55, 72, 89, 106].map((x) => rect(x, 96, 6, 10, 3)),
    ),
    rocketBody: turn(join(hull, fins, flame), 45),
    rocketSkew: turn(
      join(
        cut(hull, 'M50 10C68 26 73 46 67.5 64H32.5C27 46 32 26 50 10z'),
        cut(
          fins,
          hull,
          polygon([14, 78], [14, 62], [22, 54], [25, 66]),
          polygon([86, 78], [86, 62], [78, 54], [75, 66]),
        ),
        ring(50, 36, 11, 6),
        flame,
      ),
      45,
    ),
    scalesLevel: awesome('scale-balanced'),
    scalesTilted: awesome('scale-unbalanced'),
    seal: solid('seal'),
    sealCheck: solid('seal-check'),
    shield: solid('shield'),
    shieldCheck: solid('shield-check'),
    shootingStar: solid('shooting-star'),
    sparkle,
    starBlunt: star,
    starOutline: phosphor('star'),
    starMoon: join(
      cut(
        join(rect(0, 0, 100, 100, 6), turn(rect(0, 0, 100, 100, 6), 45)),
        join(rect(9, 9, 82, 82, 3), turn(rect(9, 9, 82, 82, 3), 45)),
      ),
      fit(solid('moon'), 30, 30, 40, 40),
    ),
    weddingRings: rings(8, 74),
    weddingRingsBold: rings(11, 70),
    wineGlass: solid('wine'),
    wrench: solid('wrench'),
  };
};
