import type { HandwrittenSignature } from '@/api/records/signature'

/** A document is signed by hand or by name, never both. */
export type Signature = { handwritten: HandwrittenSignature | null; name: string | null }

export const EMPTY_SIGNATURE: Signature = { handwritten: null, name: null }

export const isSignatureValid = ({ handwritten, name }: Signature) =>
  Boolean(name?.trim()) || Boolean(handwritten?.paths.length)
