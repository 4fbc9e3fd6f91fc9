// What the games on solids, their nets and views say.
export const words = {};
