import type { TextStore } from '@kelvra/platform';

/** A text store on the device of one world; it outlives the page. */
export class DeviceStore implements TextStore {
  constructor(private readonly prefix: string) {}

  read(key: string) {
    return localStorage.getItem(this.prefix + key);
  }

  write(key: string, text: string) {
    localStorage.setItem(this.prefix + key, text);
  }

  async getItem(key: string) {
    return this.read(key);
  }

  async setItem(key: string, text: string) {
    this.write(key, text);
  }

  async removeItem(key: string) {
    localStorage.removeItem(this.prefix + key);
  }

  async getAllKeys() {
    return Object.keys(localStorage)
      .filter((key) => key.startsWith(this.prefix))
      .map((key) => key.slice(this.prefix.length));
  }

  clear() {
    for (const key of Object.keys(localStorage))
      if (key.startsWith(this.prefix)) localStorage.removeItem(key);
  }
}
