/** The phone's files by their paths. */
export const files = new Map<string, string>();

export default {
  fs: {
    dirs: { CacheDir: '/cache' },
    async unlink(path: string) {
      if (!files.delete(path)) throw new Error(`ENOENT: ${path}`);
    },
  },
};
