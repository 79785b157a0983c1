/** Has the form of a refused reply, so that people are told why a save failed. */
const unreadable = { status: 'failed', messages: ['The photo could not be read'] }

/** Fetches a photo. Servers also send pages in place of one, some of them as a success. */
export const downloadPhoto = async (address: string) => {
  const answer = await fetch(address).catch(() => undefined)
  if (!answer?.ok || answer.headers.get('Content-Type')?.startsWith('text/')) throw unreadable
  return answer
}
