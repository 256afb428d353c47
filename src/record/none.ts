/** Stands in the record where a scene or an object has its number, when there is none. */
export const none = 99;
