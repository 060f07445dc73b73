import { useRef, useState } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'

import { CheckoutSectionType, type CheckoutSegmentType } from '@/checkout/core/sections/sectionTypes'
import type { CheckoutPageStructure, CheckoutSegment } from '@/checkout/core/sections/structureTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { haptics } from '@/platform/haptics/haptics'

/** A strip of the page stays visible above the group that it scrolled to. */
const SPACE_ABOVE = 12

/** Shows the member what is missing once they have tried to go on without it. */
export const usePageValidation = ({ segments, invalidSections }: CheckoutPageStructure) => {
  const customerFieldsForm = useCheckout(({ customerFields }) => customerFields.formProps)
  const [wasRefused, setWasRefused] = useState(false)
  const scrollViewRef = useRef<ScrollView>(null)
  const places = useRef(new Map<CheckoutSegmentType, number>())

  const isValid = invalidSections.length === 0
  // Once all is there the marks are done with: they come back at the next refused press only.
  if (wasRefused && isValid) setWasRefused(false)

  const isInvalid = ({ structure }: CheckoutSegment) =>
    structure.some(element => invalidSections.some(section => section === element))

  const goToFirst = () => {
    const first = segments.find(isInvalid)
    const place = first && places.current.get(first.segment)
    if (place !== undefined) scrollViewRef.current?.scrollTo({ y: place - SPACE_ABOVE, animated: true })
  }

  const showErrors = () => {
    haptics.notificationError()
    setWasRefused(true)

    if (!invalidSections.includes(CheckoutSectionType.CUSTOMER_FIELDS)) return goToFirst()
    // The form shows its messages and goes to the first of them by itself, if that field takes typing.
    void customerFieldsForm.handleSubmit(
      () => undefined,
      faults => {
        const [fault] = Object.values(faults)
        const field = fault && 'ref' in fault && fault.ref
        if (!field || !('focus' in field)) goToFirst()
      },
    )()
  }

  return {
    isValid,
    wasRefused,
    showErrors,
    isHighlighted: (segment: CheckoutSegment) => wasRefused && isInvalid(segment),
    rememberPlace: (segment: CheckoutSegmentType) => (event: LayoutChangeEvent) =>
      places.current.set(segment, event.nativeEvent.layout.y),
    scrollViewRef,
  }
}
