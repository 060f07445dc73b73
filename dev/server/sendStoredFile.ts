import type { IncomingMessage, ServerResponse } from 'node:http'
import { join } from 'node:path'

import { decodePath } from './http/readAddress'
import { sendFile } from './http/sendFile'
import { drawPicture } from './media/drawPicture'

const MEDIA_FOLDER = join(__dirname, 'media/files')
const MEDIA = '/media/'

/** The demo's media, and the built web app where there is one; false when nothing is there. */
export const sendStoredFile = async (
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  staticDir: string | undefined,
) => {
  if (request.method !== 'GET' && request.method !== 'HEAD') return false
  if (path.startsWith(MEDIA)) return sendMedia(request, response, path.slice(MEDIA.length))
  if (!staticDir) return false
  // Any page address opens the app, which reads it as a link.
  const isPage = request.headers.accept?.includes('text/html')
  return sendFile(request, response, staticDir, decodePath(path), isPage ? 'index.html' : undefined)
}

const sendMedia = async (request: IncomingMessage, response: ServerResponse, path: string) => {
  const picture = drawPicture(path)
  if (!picture) return sendFile(request, response, MEDIA_FOLDER, path)
  response.writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' }).end(picture)
  return true
}
