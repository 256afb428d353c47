const types: Record<string, string> = { mp4: 'video/mp4', webm: 'video/webm', mp3: 'audio/mpeg', ogg: 'audio/ogg', m4a: 'audio/mp4' };

/** What browsers need to be told of films and sounds; pictures and tables are known by their content. */
export const mediaType = (path: string): string | undefined => types[path.split('.').at(-1)!];
