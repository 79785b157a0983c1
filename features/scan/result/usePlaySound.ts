export type StatusSound = 'approved' | 'notApproved'

/** The sounds that tell a verdict without a look at the phone. */
export function usePlaySound() {
  return { playSound: (_sound: StatusSound) => {} }
}
