const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

/** The decoder of barcodes in the browser. */
config.resolver.assetExts.push('wasm')

/** A module runs when it is first used: what no start needs costs none. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

/** `npm run dev`: the local backend answers under the page's own address. */
if (process.env.LOCAL_BACKEND) {
  require('tsx/cjs')
  const { getRequestListener } = require('@hono/node-server')
  const { apiPaths } = require('./backend/access')
  const { createListener } = require('./backend/listener')
  const answer = getRequestListener(createListener())
  const roots = [...apiPaths, '/images/', '/recaptcha/', '/pages/', '/__test/'].map(path =>
    path.replace('*', ''),
  )

  config.server.enhanceMiddleware = next => (request, response, done) =>
    roots.some(root => request.url.startsWith(root))
      ? answer(request, response)
      : next(request, response, done)
}

module.exports = config
