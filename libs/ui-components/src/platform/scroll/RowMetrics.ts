/** Where the rows of a list lie: as measured if they were rendered before, estimated otherwise. */
export class RowMetrics {
  private keys: readonly string[] = []
  private readonly lengths = new Map<string, number>()
  private estimate = 0
  /** `offsets[i]` is the start of row i; valid up to and including `validTo`. */
  private readonly offsets: number[] = [0]
  private validTo = 0

  get total() {
    return this.offsetOf(this.keys.length)
  }

  /** Takes the rows in their present order. `estimate` is each row's length if that is known beforehand. */
  setRows(keys: readonly string[], estimate = this.average()) {
    if (keys === this.keys) return
    this.keys = keys
    this.estimate = estimate
    this.validTo = 0
  }

  /** Takes the lengths of the rendered rows, the first of which is row `first`. */
  measure(first: number, lengths: number[]) {
    lengths.forEach((length, position) => {
      const index = first + position
      const key = this.keys[index]
      if (key === undefined || this.lengths.get(key) === length) return
      this.lengths.set(key, length)
      this.validTo = Math.min(this.validTo, index)
    })
    if (this.estimate > 0) return
    this.estimate = this.average()
    this.validTo = 0
  }

  offsetOf(index: number) {
    for (; this.validTo < index; this.validTo++) {
      const length = this.lengths.get(this.keys[this.validTo] ?? '') ?? this.estimate
      this.offsets[this.validTo + 1] = (this.offsets[this.validTo] ?? 0) + length
    }
    return this.offsets[index] ?? 0
  }

  /** The row that covers an offset: the first or last one for an offset outside the list. */
  rowAt(offset: number) {
    let first = 0
    let last = Math.max(0, this.keys.length - 1)
    while (first < last) {
      const middle = Math.ceil((first + last) / 2)
      if (this.offsetOf(middle) <= offset) first = middle
      else last = middle - 1
    }
    return first
  }

  private average() {
    let sum = 0
    for (const length of this.lengths.values()) sum += length
    return sum / (this.lengths.size || 1)
  }
}
