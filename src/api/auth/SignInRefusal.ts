/** The server would let this person in, the app doesn't. The message is meant for them. */
export class SignInRefusal extends Error {}
