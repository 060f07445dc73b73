/**
 * Runs the host transformation as a corporate app and compares the outcome as one line of ids and
 * names, so order counts as well as content.
 */
const ARIZONA = { id: 7, name: 'Arizona' }
const CALIFORNIA = { id: 8, name: 'California' }
const STUDIO = { id: 1, name: 'aerial studio' }

beforeAll(() => {
  globalThis.plavernValues = {
    WHITELABEL_CONFIG: '{"CORPORATE":{"id":5}}',
    HALVORN_ARIZONA_HOST_ID: '7',
    HALVORN_CALIFORNIA_HOST_ID: '8',
    TEACHER_TRAINING_HOST_ID: '71',
    VIDEO_ON_DEMAND_HOST_ID: '72',
  }
})

// "aerial studio" comes before "Belvant" only because case is ignored in sorting. The ids 71 and
// 72 stay last whatever their names, and a list without a region gains nothing.
it.each([
  [
    'the first region by its places, the other as a host',
    [CALIFORNIA, ARIZONA, STUDIO],
    '1 aerial studio, 7 Belvant, 8 California, 7 Corrimer, 7 Dastelle, 7 Evermoss, 7 Galdrin, 71 Teacher Training, 72 Video On-Demand',
  ],
  [
    'the other region alone by its place',
    [CALIFORNIA],
    '8 Harrowind, 71 Teacher Training, 72 Video On-Demand',
  ],
  ['other hosts as they come', [STUDIO], '1 aerial studio'],
])('lists %s', async (_, hosts, listed) => {
  // Only now: the build's values are read when the file loads.
  const { halvornHostsTransformation } = await import('./halvornHosts')
  expect(
    halvornHostsTransformation(hosts)
      .map(({ id, name }) => `${id} ${name}`)
      .join(', '),
  ).toBe(listed)
})
