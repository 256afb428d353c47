/** Gives a record the fields that it lacks. Null counts as lacking; false, 0 and '' are values of their own. */
export function fillMissing<Target extends object>(target: Target, defaults: NoInfer<Partial<Target>>): void {
  for (const key of Object.keys(defaults) as (keyof Target)[]) target[key] ??= defaults[key] as Target[keyof Target];
}
