// The keys by which programs made elsewhere know our pictures. No code here asks for them, and yet each has to stay.
// The pack builder stops if the picture of a key is not drawn.

/**
 * Returns our picture for each outside key. `games` has, by the prefix of a game's keys (or several prefixes), our pictures
 * with the rest of their keys. What a game draws while it runs is no picture: its keys lead to the game's tile in the menus.
 */
export function keysOf(games: Record<string, Record<string, string>>): Record<string, string> {
  const keys: Record<string, string> = {};
  for (const [prefixes, pictures] of Object.entries(games))
    for (const prefix of prefixes.split(' '))
      for (const [picture, names] of Object.entries(pictures))
        for (const name of names.split(' ')) keys[prefix + name] = picture;
  return keys;
}
