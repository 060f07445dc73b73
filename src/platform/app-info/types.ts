export type AppInfo = {
  /** As it stands under the app's icon. */
  name: string
  /** Android package name, iOS bundle identifier. */
  applicationId: string
  /** Version of the store release, such as "3.12.0". */
  version: string
  /** What runs on top of that release: the label of the over-the-air update, else the release's own build number. */
  readBuild: () => Promise<string>
}
