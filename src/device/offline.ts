// Lets the built app open in a browser without a network. A phone's web view has the files anyway.

/** Fetches the app's files one after another, behind all that the child waits for, and drops those of older versions. */
export async function keepForOffline() {
  if (!import.meta.env.PROD || !navigator.serviceWorker) return;
  try {
    await navigator.serviceWorker.register('offline.js');
    const reply = await fetch('files.json');
    const names: string[] = await reply.json();
    const [page, ...files] = ['./', ...names].map(name => new URL(name, document.baseURI).href);
    const cache = await caches.open('app');
    const kept = (await cache.keys()).map(({ url }) => url);
    for (const file of files) if (!kept.includes(file)) await cache.add(file);
    // The page comes last: it asks for the files before it.
    await cache.add(page);
    // Else the browser may forget all of it, and the child, when the phone gets full.
    await navigator.storage.persist();
    // A page that is older than the list still needs its own files: they go at the next start.
    if (!files.includes(import.meta.url)) return;
    for (const file of kept) if (file !== page && !files.includes(file)) await cache.delete(file);
  } catch (error) {
    console.warn('The app cannot be kept for offline play:', error);
  }
}
