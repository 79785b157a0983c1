/** Fetches a photo. Servers also send pages in place of one, some of them as a success. */
export const downloadPhoto = async (address: string) => {
  const answer = await fetch(address)
  if (!answer.ok || answer.headers.get('Content-Type')?.startsWith('text/'))
    throw new Error('The photo could not be read')
  return answer
}
