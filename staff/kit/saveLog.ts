/** Tells the statistics what somebody of the data entry has changed of a product. Says nothing of other staff. */
export const useSaveLog = () => (_save: { upc: string; changedFields: string[]; source: string }) => {}
