import { pathPieces } from './http/readAddress'

// A call is named by its method and the end of its path, "*" being any one piece: "GET hosts/*/sessions".

type ScriptedAnswer = {
  status?: number
  body?: unknown
  headers?: Record<string, string>
  /** Milliseconds before the answer goes out. Alone, it delays the usual answer. */
  delay?: number
  /** How many calls get it, 1 unless told. */
  times?: number
}

type LoggedRequest = {
  method: string
  path: string
  query: Record<string, unknown>
  headers: Record<string, string | string[] | undefined>
  body: unknown
}

type Step = { call: string; left: number } & (
  | { kind: 'answer'; answer: ScriptedAnswer }
  /** The connection breaks, before the work or after it. */
  | { kind: 'drop' | 'lose-answer' }
  /** The work is done, but something else comes back. */
  | { kind: 'replace-answer'; answer: ScriptedAnswer }
)

export class Script {
  /** Every call to the interface, in the order of arrival. */
  readonly requests: LoggedRequest[] = []
  /** What the app sent that the interface doesn't know: one sentence each. A good test run leaves it empty. */
  readonly violations: string[] = []
  private steps: Step[] = []

  answerNext = (call: string, answer: ScriptedAnswer) => {
    this.steps.push({ kind: 'answer', call, answer, left: answer.times ?? 1 })
  }

  /** The request gets lost: nothing is done, and the app sees a broken connection. */
  dropNext = (call: string, times = 1) => {
    this.steps.push({ kind: 'drop', call, left: times })
  }

  /**
   * The answer gets lost: the work is done, and the app sees a broken connection. The same request under
   * the same `x-idempotence-key` then gets that answer, and nothing is done twice.
   */
  loseAnswer = (call: string, times = 1) => {
    this.steps.push({ kind: 'lose-answer', call, left: times })
  }

  /** The work is done, but the app hears this in place of the answer, as from a gateway that has waited too long. */
  replaceAnswer = (call: string, answer: ScriptedAnswer) => {
    this.steps.push({ kind: 'replace-answer', call, answer, left: answer.times ?? 1 })
  }

  clear = () => {
    this.steps = []
    this.requests.length = 0
    this.violations.length = 0
  }

  takeStep(method: string, path: string): Step | undefined {
    const step = this.steps.find(({ call }) => isCall(call, method, path))
    if (!step) return undefined
    step.left -= 1
    if (step.left <= 0) this.steps = this.steps.filter(other => other !== step)
    return step
  }
}

const isCall = (call: string, method: string, path: string) => {
  const [wantedMethod, wantedPath = ''] = call.split(' ')
  const wanted = pathPieces(wantedPath)
  const ending = pathPieces(path).slice(-wanted.length)
  return (
    wantedMethod === method &&
    ending.length === wanted.length &&
    wanted.every((piece, index) => piece === '*' || piece === ending[index])
  )
}
