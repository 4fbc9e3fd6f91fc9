// What the app uses of the phone: files, network, push messages, system bars and dialogs. Only `src/device` asks the browser
// for these.

export type Stop = () => void;

/** The phone's files. Those that no longer fit stay in memory until the app closes, and the child is told. */
export interface Files {
  /** Paths are relative to the external storage root, parts joined by "/". */
  read(path: string): Promise<Blob | undefined>;
  write(path: string, content: Blob | string): Promise<void>;
  /** Removes files, and folders with all that is in them, all at once. Those that are not there do no harm. */
  remove(...paths: string[]): Promise<void>;
  exists(path: string): Promise<boolean>;
  list(folder: string): Promise<string[]>;
  /** An address that pictures, sounds and videos can be played from; undefined when the file is missing. */
  address(path: string): Promise<string | undefined>;
}

/** Hears how much is done, and how much there is, in bytes. */
export type Progress = (loaded: number, total: number) => void;

export interface Downloads {
  /** Fetches an address into a file. Rejects when it does not come whole, or at `abort`. */
  download(address: string, path: string, progress?: Progress, abort?: AbortSignal): Promise<void>;
  /** Unpacks a zip file into a folder. Rejects when the zip is damaged; its files appear all at once or not at all. */
  unzip(path: string, folder: string, progress?: Progress): Promise<void>;
}

/** Texts by key, which survive a restart. Never throws: what cannot be stored stays in memory until the app closes. */
export interface KeyValues {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  /** Restores what was not yet on the disk when the app was closed. Call this before reading a child's values. */
  restore(): Promise<void>;
}

export interface Network {
  /** "wifi", "cellular" ...; "none" without a connection. */
  readonly type: string | undefined;
  onOnline(listener: () => void): Stop;
  /** Sends a request. All requests go through here, so that a test can cut the connection. */
  fetch(address: string, request?: RequestInit): Promise<Response>;
}

export interface PushMessage {
  tap?: unknown;
  wasTapped?: unknown;
  notification_type?: string;
  data?: { notification_type?: string };
}

export interface Push {
  installationId(): Promise<string>;
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  token(): Promise<string | null>;
  onTokenRefresh(listener: (token: string | null) => void): Stop;
  onMessage(listener: (message: PushMessage) => void): Stop;
  /** A named analytics event with flat text parameters. */
  logEvent(name: string, parameters: Record<string, string>): void;
}

export interface Screen {
  lockOrientation(orientation: 'portrait' | 'landscape'): void;
  systemBars(look: 'lowProfile' | 'fullScreen'): void;
  immersive(): Promise<void>;
}

export interface Dialogs {
  toast(text: string, milliseconds: number): void;
  alert(text: string): Promise<void>;
  confirm(text: string): Promise<boolean>;
  /** Shows the spinner with a text, or hides it for null. */
  spinner(text: string | null): void;
}

/** The host app's own services. Their results are not used. */
export interface NativeApp {
  readonly passStringToWebView: unknown;
  startPracticeActivity(activity: unknown): void;
  finishPracticeActivity(activity: unknown): void;
  screenViewStringPass(screen: string, name: string): void;
  RateApp(): void;
  playHelp(screen: object, returnTo: string): void;
}

export interface Device {
  /** Resolves when the device layer can be used. */
  readonly ready: Promise<void>;
  /** Returns the version of the installed app. Missing on devices that cannot tell it. */
  readonly versionName?: () => Promise<string>;
  readonly files: Files;
  readonly downloads: Downloads;
  readonly store: KeyValues;
  readonly network: Network;
  readonly push?: Push;
  readonly screen: Screen;
  readonly dialogs: Dialogs;
  readonly nativeApp: NativeApp;
  readonly info: { serial: string; uuid: string };
  readonly permissions: { has(name: 'phoneState'): Promise<boolean>; request(name: 'phoneState'): Promise<boolean> };
  /** Listens to the back button. Only the listener added last is called. */
  onBack(listener: () => void): Stop;
  /** Calls the listener when the app comes back to the foreground. */
  onResume(listener: () => void): Stop;
  /** Opens an address outside the app, such as the page of the store. */
  open(address: string): void;
  /** Restarts the whole app. */
  reload(): void;
}
