/** Each test file loads hundreds of modules. With this plugin the browser keeps them, unless they can change meanwhile. */
export const keepModules = () => ({
  name: 'keep-modules',
  apply: (_, { mode }) => mode === 'test',
  configureServer({ config, middlewares }) {
    if (config.server.watch) return;
    middlewares.use((_request, response, next) => {
      const { setHeader } = response;
      // Mocks have headers of their own, and must not stay.
      response.setHeader = (name, value) =>
        setHeader.call(response, name, value === 'no-cache' ? 'max-age=3600' : value);
      next();
    });
  },
});
