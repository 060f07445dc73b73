/*
 * Prints which browser `findBrowser` returns, which may install one first.
 */
import { findBrowser } from './findBrowser'

void findBrowser().then(browser => console.log(`Browser: ${browser}`))
