/** Serves dist/ as a static host would: folders by their index.html, unknown addresses by the language's 404.html. */
import {createReadStream} from 'node:fs';
import {stat} from 'node:fs/promises';
import {createServer} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {pipeline} from 'node:stream';
import {localeOf} from '../src/lib/locales.ts';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.webmanifest': 'application/manifest+json',
};

/** The site's file names need no escapes, so an address is taken as it stands. */
async function findFile(pathname: string): Promise<{file: string; status: number}> {
  const path = join('dist', normalize(`/${pathname}`));
  for (const file of [path, join(path, 'index.html')]) {
    if ((await stat(file).catch(() => undefined))?.isFile()) return {file, status: 200};
  }
  return {file: join('dist', localeOf(pathname) || 'en', '404.html'), status: 404};
}

const server = createServer(async (request, response) => {
  const [pathname = '/'] = request.url!.split('?');
  const {file, status} = await findFile(pathname);
  response.writeHead(status, {'content-type': types[extname(file)] ?? 'application/octet-stream'});
  pipeline(createReadStream(file), response, () => {}); // a build in progress may have taken the file away
});

const port = Number(process.env.PORT ?? 4173);
server.listen(port, 'localhost', () => console.log(`Quorvane is ready at http://localhost:${port}/`));
