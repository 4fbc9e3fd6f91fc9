// The service worker: gives the page the app's own files, also without a network. src/device/offline.ts keeps them.
// Already at the first visit, since the network may go before the child has opened a game.
addEventListener('activate', event => event.waitUntil(clients.claim()));
addEventListener('fetch', event => {
  const { request } = event;
  if (request.mode === 'navigate') event.respondWith(fetch(request).catch(() => caches.match('./')));
  else if (/\/(assets|sounds)\/[^/]+$/.test(request.url))
    event.respondWith(caches.match(request).then(kept => kept ?? fetch(request)));
});
