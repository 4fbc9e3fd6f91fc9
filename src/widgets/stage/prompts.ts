// The names and values of the prompts that a family can say, as types made from its `words.ts`.
import type { Families, FamilyName } from '../../app/pictures';
import type { ValuesOf } from '../../words/prompt';

type Words = { [Family in FamilyName]: Families[Family]['words'] };

export type PromptName<Family extends FamilyName> = Names[Family];
type Names = { [Family in FamilyName]: keyof Words[Family] & string };

/** The gaps of a prompt, each with the values that it can have. */
type Gaps<Family extends FamilyName, Name> = Words[Family] extends { [name in Name & string]: infer Prompt }
  ? ValuesOf<Prompt>
  : never;

/** The values that a prompt needs, as the last argument of `stage.ask` and `stage.say`. */
export type Said<Family extends FamilyName, Name> = keyof Gaps<Family, Name> extends never
  ? []
  : [values: Gaps<Family, Name>];
