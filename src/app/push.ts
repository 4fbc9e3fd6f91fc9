// Tells the backend the phone's push token, and reports notifications that a child has opened. Both need an access token: until
// the first login they wait in the store.
import { device } from '../device';
import type { PushMessage } from '../device/device';
import { ApiConfig } from './apiConfig';
import { post } from './backend';
import { session } from './session';

const TYPE = 'application/json';

/** Registers the callbacks and returns at once. */
export function initFirebasePush() {
  const { push } = device;
  if (!push) {
    console.warn('There is no push service');
    return;
  }
  askPermission(push).catch(error => console.warn('Push permission failed:', error));
  push.token().then(tokenArrived, error => console.warn('Push token failed:', error));
  push.onTokenRefresh(tokenArrived);
  push.onMessage(message => {
    if (message.tap || message.wasTapped || message.notification_type) void tracknotificationopen(message);
  });
}

async function askPermission(push: NonNullable<typeof device.push>) {
  if ((await push.hasPermission()) || (await push.requestPermission())) console.log('Push permission granted');
}

const isValid = (token: string | null): token is string => !!token?.trim() && token !== 'null';

function tokenArrived(token: string | null) {
  if (!isValid(token)) {
    console.log('The push token is not ready');
    return;
  }
  device.store.set('fcm_token', token);
  void syncFcmTokenSimple(token);
}

/** The page around the app may have stored a token of its own, from a login elsewhere. */
export const getStoredAccessToken = () =>
  device.store.get('access_token') || device.store.get('acc_token') || session.acctkn;

/** Sends a token to the backend, unless it was accepted before. */
export async function syncFcmTokenSimple(token: string | null) {
  if (!isValid(token)) console.log('Invalid token, skipping sync');
  else if (token === device.store.get('last_sent_fcm_token')) console.log('The push token was already synced');
  else await sendFcmTokenToBackend(token);
}

export async function sendFcmTokenToBackend(token: string, accessToken = getStoredAccessToken()) {
  if (!isValid(token)) return;
  const { store } = device;
  if (!accessToken) {
    store.set('pending_fcm_token', token);
    console.log('Access token missing, will send later');
    return;
  }
  try {
    const { status } = await post(ApiConfig.url('savefcmtoken'), { access_token: accessToken, fcm_token: token }, TYPE);
    if (status === 'success') {
      store.remove('pending_fcm_token');
      store.set('last_sent_fcm_token', token);
    } else store.set('pending_fcm_token', token);
  } catch (error) {
    store.set('pending_fcm_token', token);
    console.warn('savefcmtoken failed:', error);
  }
}

/** Reports an opened notification, or keeps it until somebody has logged in. */
export async function tracknotificationopen(message: PushMessage) {
  const type = message.notification_type || message.data?.notification_type;
  const accessToken = getStoredAccessToken();
  if (!type) {
    console.log('tracknotificationopen skipped: notification_type missing');
  } else if (!accessToken) {
    device.store.set('pending_notification', JSON.stringify(message));
    console.log('Access token missing, storing notification for later');
  } else {
    try {
      const reply = await post(
        ApiConfig.url('tracknotificationopen'),
        { access_token: accessToken, notification_type: type },
        TYPE,
      );
      console.log('tracknotificationopen response:', reply.status);
    } catch (error) {
      console.warn('tracknotificationopen failed:', error);
    }
  }
}

export async function flushPendingNotification() {
  const parked = device.store.get('pending_notification');
  if (!parked) return;
  let message: PushMessage;
  try {
    message = JSON.parse(parked);
  } catch {
    console.warn('Failed to process pending notification');
    return;
  }
  console.log('Processing pending notification after login');
  device.store.remove('pending_notification');
  await tracknotificationopen(message);
}

/** Lets the push token be sent again. The backend stores it with the child, so each new child needs this. */
export const offerTokenAgain = () => device.store.remove('last_sent_fcm_token');

/** Sends what waited for an access token. Call this after every login. */
export async function sendWhatWaited() {
  // Sends the latest token: the one that has waited may be older.
  const token = device.store.get('fcm_token');
  await Promise.all([token && syncFcmTokenSimple(token), flushPendingNotification()]);
}
