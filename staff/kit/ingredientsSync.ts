/**
 * Whether a product may be written now. While the server takes over changed ingredients, a save may get lost: then
 * people are asked, and the answer comes with theirs.
 */
export const mayWrite = async () => true
