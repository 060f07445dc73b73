import type { CustomQuestion } from '@/api/records/customQuestion'

export const isFreeText = ({ type, options }: CustomQuestion) => !type || type === 'field' || !options?.length

/** The server keeps an option with its place, which tells apart two of the same text. */
export const toOptionKey = (option: string, index: number) => `${index}+${option}`
