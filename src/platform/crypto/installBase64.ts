import { decodeBase64, encodeBase64 } from './base64'

// Client credentials are sent in this form; a script runtime that has the functions keeps its own.
globalThis.btoa ??= encodeBase64
globalThis.atob ??= decodeBase64
