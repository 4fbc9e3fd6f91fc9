declare module '@iconify-json/fluent-emoji-flat/icons.json' {
  const set: { icons: Record<string, { body: string }> };
  export default set;
}
