/** A browser window keeps the shape that its user gives it. */
export const lockToPortrait = async (): Promise<void> => {}
export const allowTurning = async (): Promise<void> => {}
