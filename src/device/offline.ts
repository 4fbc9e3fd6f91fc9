// Lets the built app open in a browser without a network. The web view of a phone has the files anyway.

/**
 * Stores the app's files in the browser, one after another, so that the child's own requests come first. Then deletes those of
 * older versions.
 */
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
    // The page comes last, since it needs all the others.
    await cache.add(page);
    // Without this the browser may delete the files, and the child's records, when the phone gets full.
    await navigator.storage.persist();
    // A page that is older than the list still needs its own files. The next start deletes them.
    if (!files.includes(import.meta.url)) return;
    for (const file of kept) if (file !== page && !files.includes(file)) await cache.delete(file);
  } catch (error) {
    console.warn('The app cannot be kept for offline play:', error);
  }
}
