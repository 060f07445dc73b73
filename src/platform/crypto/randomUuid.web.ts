const HEX_GROUPS = /^(.{8})(.{4})(.{4})(.{4})(.{12})$/

// The browser's own randomUUID is missing on pages served without TLS.
export const randomUuid = (): string => {
  const bytes = crypto.getRandomValues(new Uint8Array(16)).map((byte, index) => {
    if (index === 6) return (byte & 0x0f) | 0x40 // version 4
    if (index === 8) return (byte & 0x3f) | 0x80 // variant of RFC 9562
    return byte
  })
  const hex = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('')
  return hex.replace(HEX_GROUPS, '$1-$2-$3-$4-$5')
}
