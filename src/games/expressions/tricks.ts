// The friends that come out of the magician's hat, one after another.
export const TRICKS = ['rabbit', 'parrot', 'mouse', 'penguin'] as const;
