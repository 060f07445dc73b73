import { startApp } from './startApp'

// While it loads, the toolkit raises an error and catches it. With the script's top level on the stack the
// browser would read the whole script once more to name the places.
queueMicrotask(() => startApp())
