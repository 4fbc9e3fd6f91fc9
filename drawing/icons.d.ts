declare const set: { icons: Record<string, { body: string }> };
export default set;
