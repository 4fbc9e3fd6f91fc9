// Further keys of pictures. Programs and packs made elsewhere know our pictures by names of their own: nothing here asks for
// them, and yet each has to stay. The pack builder refuses a key whose picture nobody draws.

/**
 * By the prefix of a game, or several: a picture of ours, and what the game calls it. What we draw only while the game is
 * played is known by the tile that shows it in the menus.
 */
export function keysOf(games: Record<string, Record<string, string>>): Record<string, string> {
  const keys: Record<string, string> = {};
  for (const [prefixes, pictures] of Object.entries(games))
    for (const prefix of prefixes.split(' '))
      for (const [picture, names] of Object.entries(pictures))
        for (const name of names.split(' ')) keys[prefix + name] = picture;
  return keys;
}
