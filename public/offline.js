// The service worker: gives the page the app's own files, also without a network. src/device/offline.ts keeps them.

/** Milliseconds. A child does not wait longer for a page that the phone has. */
const PATIENCE = 4000;

// Scripts ask in another way than the keeping did, but the file is the same.
const kept = file => caches.match(file, { ignoreVary: true });

/** The page as the server has it now; nothing when what comes is another one, as where a Wi-Fi wants a login first. */
async function fresh(request) {
  const reply = await fetch(request);
  const isApp = reply.ok && (await reply.clone().text()).includes('id="game"');
  return isApp ? reply : undefined;
}

async function page(request) {
  const known = await kept('./');
  if (!known) return fetch(request);
  const late = new Promise(give => setTimeout(give, PATIENCE));
  const reply = await Promise.race([fresh(request), late]).catch(() => {});
  return reply ?? known;
}

// Already at the first visit, since the network may go before the child has opened a game.
addEventListener('activate', event => event.waitUntil(clients.claim()));
addEventListener('fetch', event => {
  const { request } = event;
  if (request.mode === 'navigate') event.respondWith(page(request));
  else if (/\/(assets|sounds)\/[^/]+$/.test(request.url))
    event.respondWith(kept(request).then(file => file ?? fetch(request)));
});
