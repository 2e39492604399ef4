import { standIns } from '../stand-ins/handle';
import { LOCAL_BACKEND_ORIGIN } from '../stand-ins/localBackend';
import { putObject } from './putObject';
import type { Upload } from './types';

/** Reads the photo stand-in's pictures, and delivers them to the local backend. */
export const upload: Upload = {
  async readFile(uri) {
    standIns.record('upload.readFile');
    const [, base64] = uri.split(';base64,');
    if (!base64) throw new Error('There is no such file');
    return Uint8Array.from(atob(base64), (character) => character.charCodeAt(0)).buffer;
  },

  async put(address, contentType, bytes) {
    standIns.record('upload.put', contentType);
    return putObject(address.replace(/^https:\/\/[^/]+/, LOCAL_BACKEND_ORIGIN), contentType, bytes);
  },
};
