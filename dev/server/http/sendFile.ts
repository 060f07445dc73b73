import { createReadStream } from 'node:fs'
import { stat } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname, join, normalize } from 'node:path'

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.m4a': 'audio/mp4',
  '.m4s': 'video/iso.segment',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
}

/** Sends a file of a folder, or its `fallback`; false when there is neither. */
export const sendFile = async (
  request: IncomingMessage,
  response: ServerResponse,
  folder: string,
  path: string,
  fallback?: string,
): Promise<boolean> => {
  // Normalised from the root, a path can't climb out of the folder.
  const file = join(folder, normalize(`/${path}`))
  const stats = await stat(file).catch(() => undefined)
  if (!stats?.isFile()) return fallback ? sendFile(request, response, folder, fallback) : false

  const headers = {
    'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
    'Accept-Ranges': 'bytes',
  }
  // Players seek in a film by asking for a part of it.
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? []
  const last = stats.size - 1
  // "-500" means the last 500 bytes.
  const start = from === '' ? Math.max(0, stats.size - Number(to)) : Number(from ?? 0)
  const end = from && to ? Math.min(Number(to), last) : last
  if (from === undefined) response.writeHead(200, { ...headers, 'Content-Length': stats.size })
  else if (start > end) {
    response.writeHead(416, { 'Content-Range': `bytes */${stats.size}` }).end()
    return true
  } else {
    response.writeHead(206, {
      ...headers,
      'Content-Length': end - start + 1,
      'Content-Range': `bytes ${start}-${end}/${stats.size}`,
    })
  }
  if (request.method === 'HEAD' || stats.size === 0) response.end()
  else createReadStream(file, { start, end }).pipe(response)
  return true
}
