// The short sounds of the games. A sound that cannot be played is silence, never an error.

const FILES = {
  click: 'ClickSound',
  right: 'celebration',
  wrong: 'WrongCelebrationSound',
  snap: 'snapSound',
  coin: 'coinFall',
  cash: 'cashOut',
  key: 'tapSound',
  crack: 'eggCrack',
  splash: 'waterSplash',
  spin: 'spin',
  engine: 'autoSound',
  pop: 'PuffSound',
  tick: 'clocktick',
  chime: 'chime',
  bird: 'birdChirp',
  hum: 'rabbitHum',
  hoot: 'hoot',
};
type Sound = keyof typeof FILES;

const players = new Map<Sound, HTMLAudioElement>();

/** Plays one sound once, from its start. */
export function sound(sound: Sound) {
  let player = players.get(sound);
  if (!player) {
    player = new Audio(`sounds/${FILES[sound]}.mp3`);
    players.set(sound, player);
  }
  player.currentTime = 0;
  // Refused before the first touch of the page, or when the file is missing.
  player.play().catch(() => {});
}
