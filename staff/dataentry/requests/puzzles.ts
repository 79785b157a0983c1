import { Colors } from '#/app/theme'
import { makeIcon } from '#/ui/icons/makeIcon'

const puzzle = { width: 30, height: 30, viewBox: '0 0 400 400', fill: 'black', lineWidth: 24 } as const
const gap = (d: string) => ({ d, stroke: Colors.white })

/** A puzzle of four pieces that all lie in their places. */
export const AllIcon = makeIcon({
  ...puzzle,
  shapes: ['M30 30H370V370H30Z'],
  lines: [
    gap('M200 30V90A36 36 0 1 1 200 140V260A36 36 0 1 0 200 310V370'),
    gap('M30 200H90A36 36 0 1 1 140 200H260A36 36 0 1 0 310 200H370'),
  ],
})

/** The same with one piece lifted out. */
export const NotAllIcon = makeIcon({
  ...puzzle,
  shapes: [
    'M15 95H160V142A32 32 0 1 1 160 188V240H212A32 32 0 1 0 258 240H305V385H15Z',
    'M240 15V62A32 32 0 1 1 240 108V160H292A32 32 0 1 0 338 160H385V15Z',
  ],
  lines: [gap('M160 240V292A32 32 0 1 0 160 338V385'), gap('M15 240H67A32 32 0 1 1 113 240H160')],
})
