// The measures of the tools' pictures, for those who draw them and those who lay them down.

/** A ruler has centimetres of this width; its zero is a little from its left end. */
export const RULER = { centimetre: 30, zero: 12, width: 384 };

/** The pin of a protractor is this far down in its picture, and its picture so much wider than its scale. */
export const PROTRACTORS = {
  protractor: { pin: 324 / 350, rim: 650 / 322 },
  'protractor-round': { pin: 0.5, rim: 362 / 178 },
};
