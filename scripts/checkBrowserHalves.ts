/*
 * Writes a TypeScript file that sets each `.web` module against its counterpart for phones, and
 * lets the compiler judge the pairs. The generated file and its own tsconfig go into `FOLDER`, and
 * the compiler's exit status becomes that of the script.
 */
import { execFileSync, spawnSync } from 'node:child_process'
import { existsSync, mkdirSync, writeFileSync } from 'node:fs'

const FOLDER = '.cache/browser-halves'

/**
 * The constraint `Browser extends Phone` is the check itself: a browser half that lacks an export,
 * or has one of an unfitting type, is a compile error, while additional exports pass.
 */
const HEADER = `import type { JSXElementConstructor } from 'react'

// A component may be a class on one side and a function on the other: its properties count.
type Shape<Module> = {
  [Name in keyof Module]: Name extends Capitalize<Name & string>
    ? Module[Name] extends JSXElementConstructor<infer Props> ? (props: Props) => void : Module[Name]
    : Module[Name]
}
type Same<Phone, Browser extends Phone> = Browser
`

/**
 * Lists tracked files and new ones that aren't ignored. `existsSync` drops files that are deleted
 * but still tracked, and the empty string after the last line break.
 */
const listBrowserHalves = () =>
  execFileSync('git', ['ls-files', '-co', '--exclude-standard', '*.web.ts', '*.web.tsx'], {
    encoding: 'utf8',
  })
    .split('\n')
    .filter(file => existsSync(file))

const hasPhoneHalf = (base: string) => existsSync(`${base}.ts`) || existsSync(`${base}.tsx`)

/**
 * The type check knows only the phones' half of an adapter. Here each browser half is compared with it:
 * whatever the app takes from the one must be in the other, with the same types.
 */
const checkBrowserHalves = () => {
  const lines = listBrowserHalves().flatMap((file, index) => {
    // `map.web.tsx` becomes `map`, the base that both imports start from. The index keeps the
    // generated names apart.
    const base = file.replace(/\.web\.tsx?$/, '')
    if (!hasPhoneHalf(base)) throw new Error(`${file} has no half for phones`)
    return [
      `import type * as phone${index} from '../../${base}'`,
      `import type * as browser${index} from '../../${base}.web'`,
      `export type Half${index} = Same<Shape<typeof phone${index}>, Shape<typeof browser${index}>>`,
    ]
  })

  mkdirSync(FOLDER, { recursive: true })
  writeFileSync(`${FOLDER}/halves.ts`, [HEADER, ...lines].join('\n'))
  writeFileSync(
    `${FOLDER}/tsconfig.json`,
    JSON.stringify({
      extends: '../../tsconfig.json',
      compilerOptions: { noEmit: true },
      include: ['./halves.ts', '../../**/*.d.ts'],
      exclude: ['../../node_modules', '../../dist'],
    }),
  )
  const { status } = spawnSync('npx', ['tsc', '-p', FOLDER], { stdio: 'inherit' })
  // The status is null when a signal ended the compiler; that counts as a failure too.
  process.exit(status ?? 1)
}

checkBrowserHalves()
