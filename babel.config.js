/**
 * The React Compiler would move functions that capture nothing out of worklets. What is moved is no worklet itself, and
 * phones can't call it on their UI thread.
 */
const compiler = { environment: { enableFunctionOutlining: false } }

module.exports = api => {
  api.cache(true)
  return { presets: [['babel-preset-expo', { 'react-compiler': compiler }]] }
}
