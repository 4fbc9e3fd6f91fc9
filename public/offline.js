// The service worker: gives the page the app's own files, also without a network. src/device/offline.ts keeps them.

// Scripts ask in another way than the keeping did, but the file is the same.
const kept = file => caches.match(file, { ignoreVary: true });

// Already at the first visit, since the network may go before the child has opened a game.
addEventListener('activate', event => event.waitUntil(clients.claim()));
addEventListener('fetch', event => {
  const { request } = event;
  if (request.mode === 'navigate') event.respondWith(fetch(request).catch(() => kept('./')));
  else if (/\/(assets|sounds)\/[^/]+$/.test(request.url))
    event.respondWith(kept(request).then(file => file ?? fetch(request)));
});
