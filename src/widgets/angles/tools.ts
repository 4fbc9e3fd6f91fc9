// The measures of the ruler and the protractors, for their pictures and for the games that use them.

/** The ruler in pixels: the length of a centimetre, the distance of its zero from the left end, and its width. */
export const RULER = { centimetre: 30, zero: 12, width: 384 };

/**
 * Each protractor's centre point as a fraction of the picture's height, and the width of the picture as a multiple of its scale.
 */
export const PROTRACTORS = {
  protractor: { pin: 324 / 350, rim: 650 / 322 },
  'protractor-round': { pin: 0.5, rim: 362 / 178 },
};
