/** What may differ from one installation to the next. `npm run build` takes them from the environment (VITE_...). */
export const settings = {
  appVersion: { name: '1.0.0', code: 10000 },
  /** The game server; beside the page unless told otherwise. */
  api_url: import.meta.env.VITE_API_URL ?? '',
  /** Where chapter and character archives are. */
  update_url: import.meta.env.VITE_CONTENT_URL ?? 'content',
};
