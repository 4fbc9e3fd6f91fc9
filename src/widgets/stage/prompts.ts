// The prompts that a family can say, typed by its table of words: no name misspelt, no value forgotten.
import type { families } from '../../../content/families';
import type { FamilyName } from '../../app/pictures';
import type { ValuesOf } from '../../words/prompt';

type Words = { [Family in FamilyName]: (typeof families)[Family]['words'] };

export type PromptName<Family extends FamilyName> = Names[Family];
type Names = { [Family in FamilyName]: keyof Words[Family] & string };

type Open<Family extends FamilyName, Name> = Words[Family] extends { [name in Name & string]: infer Prompt }
  ? ValuesOf<Prompt>
  : never;

/** The values that a prompt's words leave open. */
export type Said<Family extends FamilyName, Name> = keyof Open<Family, Name> extends never
  ? []
  : [values: Open<Family, Name>];
