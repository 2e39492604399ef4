import { putObject } from './putObject';
import type { Upload } from './types';

export const upload: Upload = {
  async readFile(uri) {
    const response = await fetch(uri);
    const bytes = await response.arrayBuffer();
    if (!response.ok || bytes.byteLength === 0) throw new Error('The file cannot be read');
    return bytes;
  },

  put: putObject,
};
