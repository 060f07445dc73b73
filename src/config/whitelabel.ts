import { whitelabelConfig } from '@shared/whitelabel'

/** The white-label record of this build; `HOST_IDS` is null when the record names no hosts. */
export const config = {
  ...whitelabelConfig,
  HOST_IDS: whitelabelConfig.HOSTS?.map(host => host.id) ?? null,
}

export const IS_BRANDED_APP = (config.HOST_IDS?.length ?? 0) > 0

export const IS_CORPORATE_APP = Boolean(config.CORPORATE?.id)

/** The app for everyone: its members search for their hosts themselves. */
export const IS_GENERIC_APP = !IS_BRANDED_APP && !IS_CORPORATE_APP

// Tells in the device log which edition is running.
console.info('config', JSON.stringify(config))
