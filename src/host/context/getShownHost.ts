/*
 * Turns the server's host into the one to display: it copies all fields, replaces the name by the
 * first available candidate, and adds the original name, a picture override and the tab setting.
 */
import type { Host } from '@/api/records/hosts'
import { isMainTabHidden } from '@/customizations/hostSwitches'
import type { WhitelabelHost } from '@shared/whitelabel'
import type { PictureSource } from '@ui/platform/pictureTypes'

/** A host as its own screens show it. */
type ShownHost = Host & {
  /** The server's name. */
  originalName: string
  /** Shown in place of `profileImage`. */
  profilePictureOverride?: PictureSource
  appSettings: { hideMainTab: boolean }
}

type ShownHostArgs = {
  host: Host
  nameOverride?: string
  pictureOverride?: PictureSource
  configuredHosts?: WhitelabelHost[]
}

/**
 * Names are joined by ||, not ??, so an empty one is passed over too: franchiseName '' with a
 * configured 'Studio' gives 'Studio'.
 */
export const getShownHost = ({
  host,
  nameOverride,
  pictureOverride,
  configuredHosts = [],
}: ShownHostArgs): ShownHost => ({
  ...host,
  name:
    nameOverride || host.franchiseName || configuredHosts.find(({ id }) => id === host.id)?.name || host.name,
  originalName: host.name,
  profilePictureOverride: pictureOverride,
  appSettings: { hideMainTab: isMainTabHidden(host.id) },
})
