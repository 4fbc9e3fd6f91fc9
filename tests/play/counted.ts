// Compares and counts things by their names, for the scripts.

/** Returns the things that were not there before. Of three apples where there was one, it returns two. */
export function added(now: readonly string[], before: readonly string[]) {
  const known = [...before];
  return now.filter(thing => {
    const at = known.indexOf(thing);
    if (at >= 0) known.splice(at, 1);
    return at < 0;
  });
}

/** Writes things with their number: "7", 3 apple */
export const counted = (things: readonly string[]) =>
  [...new Set(things)]
    .map(thing => [things.filter(other => other === thing).length, thing])
    .map(([count, thing]) => (count === 1 ? thing : `${count} ${thing}`))
    .join(', ');
