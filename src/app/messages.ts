// What a child is told when something goes wrong, wherever it is.

export const MESSAGES = {
  offline: 'please check your internet connection and try again',
  login: 'Login failed, please try again',
  getchild: 'Fetching profile failed, please try again',
  packs: 'Download Failed please try again',
  other: 'something went wrong Try Again',
  noRoom: 'This phone has no room to remember you. You can play, but next time you start anew.',
  otherWindow: 'The games are open in another window. Press OK to play here.',
};
