const WIDEST_PHONE = 600

const frameStyle: Partial<CSSStyleDeclaration> = {
  position: 'fixed',
  inset: '0',
  margin: 'auto',
  width: '390px',
  height: '844px',
  maxHeight: '100%',
  border: '0',
  borderRadius: '24px',
  boxShadow: '0 12px 48px rgba(21, 17, 33, 0.18)',
  background: 'white',
}

export const needsPhoneFrame = () =>
  globalThis.top === globalThis.self && globalThis.innerWidth > WIDEST_PHONE

/** A desktop window shows the app as a phone would: in a frame of a phone's size, with the same address. */
export const showInPhoneFrame = () => {
  const frame = document.createElement('iframe')
  frame.src = globalThis.location.href
  frame.title = document.title
  frame.allow = 'geolocation; clipboard-read; clipboard-write; payment; autoplay; fullscreen; web-share'
  Object.assign(frame.style, frameStyle)
  document.body.style.background = '#ECECEE'
  document.body.replaceChildren(frame)
}
