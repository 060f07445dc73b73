/*
 * Checks that one press on retry recovers a part that failed at cached data while another part
 * keeps showing that same data. Both parts read one query, so the boundary can't simply drop the
 * answer from the cache.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Button, Text } from 'react-native'

import { FaultBoundary } from './FaultBoundary'

/**
 * Read when the query runs, so a new value shows only after a refetch.
 */
let door: { place?: { name: string } }

const useDoor = () => useQuery({ queryKey: ['door'], queryFn: () => Promise.resolve(door) }).data

function DoorList() {
  return useDoor() && <Text>One door</Text>
}

/**
 * Renders empty while the answer is pending, and throws only once a door without a place arrives.
 */
function DoorPlace() {
  const found = useDoor()
  if (found && !found.place) throw new Error('A door is nowhere')
  return <Text>{found?.place?.name}</Text>
}

it('shows at one press what failed at data that another part still shows', async () => {
  // React writes down the fault that this test makes.
  jest.spyOn(console, 'error').mockImplementation()
  door = {}
  // Without a timer for unused answers: Jest would wait for it.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } })
  render(
    <QueryClientProvider client={client}>
      <DoorList />
      <FaultBoundary renderFault={onRetry => <Button title="Try again" onPress={onRetry} />}>
        <DoorPlace />
      </FaultBoundary>
    </QueryClientProvider>,
  )
  await screen.findByText('One door')

  // The retry first renders with the old answer and fails again; once the refetch brings this
  // door, the boundary renders anew and "Dumbo" appears.
  door = { place: { name: 'Dumbo' } }
  fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Dumbo')
})
