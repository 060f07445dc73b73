/** The server leaves out some lists that hold nothing: nobody who renders a record should have to know. */
export const withLists = <Entry extends object>(entry: Entry, ...names: (keyof Entry)[]): Entry => ({
  ...entry,
  ...Object.fromEntries(names.map(name => [name, entry[name] ?? []])),
})

/** A list without what is no record: that must not cost the others. What is no list at all fails here. */
export const withoutGaps = <Entry>(list: (Entry | null)[]) =>
  list.filter((entry): entry is Entry => entry !== null)
