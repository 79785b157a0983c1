import { Toast } from '#/ui/Toast'

/** Says by toast what is wrong, and returns whether nothing is. */
export const tell = (fault: string | false) => {
  if (fault) Toast(fault)
  return !fault
}

/** The checks of a dictionary's names. Spaces around a name don't count. */
export const nameChecks = (kind: 'ingredient' | 'allergen') => {
  const noName = `Please specify the name of ${kind}!`
  const trim = (names: string[]) => names.map(name => name.trim())

  return {
    /** Checks the name of one entry, which is also among `names`. */
    checkName: (names: string[], typed: string) => {
      const name = typed.trim()
      if (!name) return tell(noName)
      const isTaken = trim(names).filter(other => other === name).length > 1
      return tell(isTaken && `The name "${name}" of ${kind} is already in use. Please specify a unique name.`)
    },
    checkUnique: (names: string[]) =>
      tell(
        new Set(trim(names)).size < names.length &&
          `One or more names of ${kind}s are already in use. Please specify a unique names.`,
      ),
    checkFilled: (names: string[]) => tell(trim(names).includes('') && noName),
  }
}
