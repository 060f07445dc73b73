/**
 * Location: only while the app is in use, and an approximate one counts too unless it must be exact.
 * Notifications: with sound and badge.
 */
export type Permission = 'location' | 'exact-location' | 'notifications'

/** "denied" may be asked for, "blocked" only changed in the system's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked'

export type Permissions = {
  /** Reads the status without asking the member. */
  check: (permission: Permission) => Promise<PermissionStatus>
  request: (permission: Permission) => Promise<PermissionStatus>
  /** The app's own page in the system's settings. */
  openSettings: () => Promise<void>
}
