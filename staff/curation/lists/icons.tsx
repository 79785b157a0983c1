import { makeIcon } from '#/ui/icons/makeIcon'

const box = { width: 24, height: 24, viewBox: '0 0 24 24', color: 'title', lineWidth: 2 } as const

const eye = 'M2 12C4.6 7.6 8 5.4 12 5.4S19.4 7.6 22 12C19.4 16.4 16 18.6 12 18.6S4.6 16.4 2 12Z'
const pupil = 'M12 9A3 3 0 1 1 12 15A3 3 0 1 1 12 9Z'

export const EyeIcon = makeIcon({ ...box, lines: [eye, pupil] })

export const HideIcon = makeIcon({ ...box, lines: [eye, pupil, 'M4 20L20 4'] })
