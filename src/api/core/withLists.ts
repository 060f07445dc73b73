/** The server leaves out some lists that hold nothing: nobody who renders a record should have to know. */
export const withLists = <Entry extends object>(entry: Entry, ...names: (keyof Entry)[]): Entry => ({
  ...entry,
  ...Object.fromEntries(names.map(name => [name, entry[name] ?? []])),
})
