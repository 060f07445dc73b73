/*
 * Sorts labels with the comparator through Array.sort, one case for each rule: numbers by value,
 * capitals before small letters, unnumbered before numbered.
 */
import { availableLabelsSort } from './availableLabelsSort'

it.each([
  ['numbers by value', ['A10', 'B1', 'A2'], ['A2', 'A10', 'B1']],
  ['capitals first', ['bike 1', 'Mat 1', 'Bike 10', 'Bike 2'], ['Bike 2', 'Bike 10', 'Mat 1', 'bike 1']],
  ['unnumbered ones before numbered ones', ['Mat 1', 'Mat'], ['Mat', 'Mat 1']],
])('spots are listed with %s', (_, labels, sorted) => {
  expect(labels.map(text => ({ text })).sort(availableLabelsSort)).toEqual(sorted.map(text => ({ text })))
})
