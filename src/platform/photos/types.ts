export interface Photo {
  /** The file's address on the device. */
  uri: string;
  /** Its MIME type. Never HEIC, which arrives as a PNG copy. */
  type: string;
}

/** Each call resolves with null when the user cancels. */
export interface Photos {
  take(): Promise<Photo | null>;
  choose(): Promise<Photo | null>;
}
