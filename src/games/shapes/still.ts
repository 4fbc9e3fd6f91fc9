// In some games nothing shakes after a wrong answer: what was acted out tells enough.
import type { Answer } from '../../widgets/stage/stage';

export const still = async <Given extends Answer>(given: Promise<Given>): Promise<Given> => {
  const heard = await given;
  return heard.right ? heard : { ...heard, things: [] };
};
