// The colour of an animal's arms: of those that are drawn, and of those that hold something.
export const FUR = {
  rabbit: 0xb9afc8,
  cat: 0xdb8526,
  bear: 0x8f5831,
  dog: 0xb97b45,
  panda: 0x3c3a47,
  mouse: 0xa9a1b8,
  raccoon: 0x66717f,
  duck: 0xf2b92b,
  squirrel: 0xc66a28,
  parrot: 0x2f86d6,
  owl: 0x84552f,
};
