/** A file to upload. `size` is in bytes and `type` its MIME type. */
export interface UploadFile {
  name: string;
  size: number;
  type: string;
  /** A local address to read the content from; in a browser, a blob address. */
  uri?: string;
  /** The content itself, preferred when there is one. */
  blob?: Blob | Uint8Array;
}
