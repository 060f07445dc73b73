// Exports the resolver variant that leaves adapters outside the component library on their browser
// halves.
module.exports = require('./jest.resolver.js').phone
