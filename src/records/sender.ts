// Posts telemetry rows to the backend, and clears those that it has taken.
import { ApiConfig } from '../app/apiConfig';
import { device } from '../device';

/** Milliseconds for any post, and the bytes in one that a poor line carries. */
const PATIENCE = 30_000;
const SLOWEST = 5;

/** All stores share one line: posts beside each other would be slow together, and keep the child's own requests out. */
let line = Promise.resolve();

export interface Address {
  /** Who posts, as the log names it: object and operation. */
  sender: readonly [object: string, operation: string];
  /** Rows with access tokens are not logged, nor what is answered to them. */
  secret?: boolean;
}

export class Sender {
  vzqrestapi_baseurl;
  /** The tables whose rows wait for the line or for an answer. */
  readonly underWay = new Set<string>();

  constructor(
    private readonly label: string,
    private readonly address: Address,
    private readonly clear: (api: string, ids: readonly number[]) => void,
  ) {
    this.vzqrestapi_baseurl = ApiConfig.url('jspoint');
  }

  /** Returns at once. Rows whose post fails wait for the next sync, as do those that come while their table is under way. */
  invokeRESTAPI(api: string, records: readonly { objid: number }[]): true {
    if (this.underWay.has(api)) return true;
    this.underWay.add(api);
    const [object, operation] = this.address.sender;
    const url = this.vzqrestapi_baseurl + api;
    const body = JSON.stringify(records);
    const sent = new Set(records.map(({ objid }) => objid));
    const start = `${object}.${operation}: apiname:${url}`;
    console.log(this.address.secret ? start : `${start}jsondata${body}`);
    line = line
      .then(() => this.post(url, body))
      .then(
        reply => this.deleteSyncedRecords(api, reply, sent),
        error => console.log(`${this.label}: ${operation} failed: api: ${url} error: ${error}`),
      )
      .finally(() => this.underWay.delete(api));
    return true;
  }

  private async post(url: string, body: string): Promise<unknown> {
    const headers = { 'Content-Type': 'application/json; charset=UTF-8', Accept: 'application/json' };
    const signal = AbortSignal.timeout(PATIENCE + body.length / SLOWEST);
    const reply = await device.network.fetch(url, { method: 'POST', headers, body, signal });
    if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
    // The browser's own error would quote the reply.
    const answer: unknown = await reply.json().catch(() => Promise.reject(new Error('The reply is not JSON')));
    if (!this.address.secret) console.log(`REST API success${JSON.stringify(answer)}`);
    return answer;
  }

  /**
   * The reply names the rows taken by the ids that they were sent with, as {"saved":[1,2]}. Any other clears nothing, also
   * one that names rows of another post.
   */
  deleteSyncedRecords(api: string, reply: unknown, sent: ReadonlySet<unknown>) {
    const saved = (reply as { saved?: unknown } | null)?.saved;
    if (Array.isArray(saved) && saved.every(id => sent.has(id))) this.clear(api, saved);
    else console.log(`${this.label}: the reply to ${api} does not name its rows; they are sent again`);
  }
}
