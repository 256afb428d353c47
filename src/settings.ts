/** What may differ from one installation to the next. `npm run build` takes them from the environment (VITE_...). */
export const settings = {
  /** Saves carry the code: from 15000 on the valley has its eastern half, and no valley of a newer code can be visited. */
  appVersion: { name: '1.0.0', code: 15000 },
  /** The game server; beside the page unless told otherwise. */
  api_url: import.meta.env.VITE_API_URL ?? '',
  /** Where players write to the makers. */
  feedback_url: import.meta.env.VITE_FEEDBACK_URL ?? 'feedback',
  /** Where chapter and character archives are. */
  update_url: import.meta.env.VITE_CONTENT_URL ?? 'content',
};
