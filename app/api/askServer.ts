import { apiClient, type RequestOptions } from './apiClient'
import type { Endpoint } from './endpointSchema'
import { type ServerReply, succeeded } from './replies'

/**
 * Asks the server for something, or sends it something. Whatever it answers but "success" is thrown, like a lost
 * connection. Workers ask by `call(() => askServer(…))`: without the arrow, misspelt options pass.
 */
export const askServer = async <Reply extends ServerReply>(endpoint: Endpoint, options?: RequestOptions) => {
  // An answer that says "success" counts, whatever HTTP status it came with.
  const answer = await apiClient.call<Reply>(endpoint, options).catch(refusal => refusal as Reply)
  if (!succeeded(answer)) throw answer
  return answer
}
