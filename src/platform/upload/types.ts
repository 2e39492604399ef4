export interface Upload {
  readFile(uri: string): Promise<ArrayBuffer>;
  /** Stores the bytes at a presigned address. Fails unless the storage service accepts them. */
  put(address: string, contentType: string, bytes: ArrayBuffer): Promise<{ etag?: string }>;
}
