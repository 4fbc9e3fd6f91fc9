// The prompts that games can say, typed by the families' tables of words: no name misspelt, no value forgotten.
import type { families } from '../../content/families';

type Families = typeof families;
type Prompts = { [Family in keyof Families]: Families[Family]['words'] }[keyof Families];
type Union<T> = T extends unknown ? keyof T : never;

/** Every prompt that some family has words for. */
export type PromptName = Union<Prompts> & string;

type PromptOf<Name> = Prompts extends infer Words
  ? Words extends { [key in Name & string]: infer P }
    ? P
    : never
  : never;
type ValuesOf<Name> = PromptOf<Name> extends { values: infer Values } ? { [value in keyof Values]: number } : never;

/** The values that a prompt's words leave open. */
export type Said<Name extends PromptName> = keyof ValuesOf<Name> extends never ? [] : [values: ValuesOf<Name>];
