// The short sounds of the games. If a sound can't be played, the game goes on without it.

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

/** Plays a sound from its start. */
export function sound(name: Sound) {
  let player = players.get(name);
  if (!player) {
    player = new Audio(`sounds/${FILES[name]}.mp3`);
    players.set(name, player);
  }
  player.currentTime = 0;
  // Browsers refuse sounds before the first touch of the page, and a file may be missing.
  player.play().catch(() => {});
}
