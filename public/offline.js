// The service worker: gives the page the app's own files, also without a network. src/device/offline.ts keeps them.
addEventListener('fetch', event => {
  const { request } = event;
  if (request.mode === 'navigate') event.respondWith(fetch(request).catch(() => caches.match('./')));
  else if (/\/(assets|sounds)\/[^/]+$/.test(request.url))
    event.respondWith(caches.match(request).then(kept => kept ?? fetch(request)));
});
