import { useState } from 'react'

const createLateInputs = () => {
  const flushes = new Set<() => void>()
  return {
    register: (flush: () => void) => {
      flushes.add(flush)
      return () => void flushes.delete(flush)
    },
    flushAll: () => flushes.forEach(flush => flush()),
  }
}

/** The fields that report what was typed only after a pause. */
export const useLateInputs = () => useState(createLateInputs)[0]
