/** Reads like a refusal of the server, so that whoever shows why a save failed can tell it. */
const unreadable = { status: 'failed', messages: ['The photo could not be read'] }

/** The answer that brings the photo. Servers also send pages in place of one, some of them as a success. */
export const downloadPhoto = async (address: string) => {
  const answer = await fetch(address).catch(() => undefined)
  if (!answer?.ok || answer.headers.get('Content-Type')?.startsWith('text/')) throw unreadable
  return answer
}
