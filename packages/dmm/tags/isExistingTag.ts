/** Whether one of the tags, given as names by id, has this name; spaces around it don't make another. */
export const isExistingTag = (tags: Readonly<Record<string, string>>, name: string): boolean =>
  Object.values(tags).some((taken) => taken.trim() === name.trim());
