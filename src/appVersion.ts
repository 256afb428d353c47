/** Saves carry the code: from 15000 on the valley has its eastern half, and no valley of a newer code can be visited. */
export const appVersion = { name: '1.0.0', code: 15000 };
