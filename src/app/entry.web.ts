import { needsPhoneFrame, showInPhoneFrame } from './phoneFrame'
import { startApp } from './startApp'

// React Native provokes an error while it loads, and catches it. Under a debugger, which all journeys and
// measurements have, the browser then reads the running script once more, whole. A task of its own is short.
queueMicrotask(() => (needsPhoneFrame() ? showInPhoneFrame() : startApp()))
