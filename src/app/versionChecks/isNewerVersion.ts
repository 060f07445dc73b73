import gt from 'semver/functions/gt'
import valid from 'semver/functions/valid'

/** False when either isn't a full version, such as "2.0". */
export const isNewerVersion = (version: string, installedVersion: string) =>
  valid(version) !== null && valid(installedVersion) !== null && gt(version, installedVersion)
