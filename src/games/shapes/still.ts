// Keeps things from shaking after a wrong answer, in games where the answer has been acted out.
import type { Answer } from '../../widgets/stage/stage';

export const still = async <Given extends Answer>(given: Promise<Given>): Promise<Given> => {
  const heard = await given;
  return heard.right ? heard : { ...heard, things: [] };
};
