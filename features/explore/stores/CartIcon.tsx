import { makeIcon } from '#/ui/icons/makeIcon'

export const CartIcon = makeIcon({ width: 35, height: 34, viewBox: '0 0 35 34', color: 'accent', shapes: [] })
