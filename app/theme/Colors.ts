import { approvalLook } from '#/app/approval'
import { type Gradient, palette } from './palette'

export type { Gradient } from './palette'

export const BackdropGradientEnum = {
  aquaBreeze: 'aquaBreeze',
  softLilac: 'softLilac',
  mintBreeze: 'mintBreeze',
  pink: 'pink',
  yellow: 'yellow',
} as const
export type BackdropGradientEnum = keyof typeof BackdropGradientEnum

const backdropGradients = new Map<string | null | undefined, Gradient>([
  [BackdropGradientEnum.aquaBreeze, ['#7DE0E0', '#CEFEFE', '#FFFFFF']],
  [BackdropGradientEnum.softLilac, ['#D3D0FF', '#F6F7FF', '#FFFFFF']],
  [BackdropGradientEnum.mintBreeze, ['#9EEBB2', '#DFFFE0', '#FFFFFF']],
  [BackdropGradientEnum.pink, ['#FFB2E0', '#FFE1F3', '#FFFFFF']],
  [BackdropGradientEnum.yellow, ['#FFE174', '#FFF3D8', '#FFFFFF']],
])

export const Colors = {
  ...palette,
  getApprovalColor: (status?: string | null) => approvalLook(status).color,
  getApprovedStatusTextColor: (status?: string | null) => approvalLook(status).textColor,
  getBgColor: (status?: string | null) => approvalLook(status).background,
  getPreviewProductBgColor: (status?: string | null, type?: string) =>
    approvalLook(status)[type === 'primary' ? 'strongGradient' : 'lightGradient'],
  getBackdropGradientColor: (name?: string | null) => backdropGradients.get(name),
}

/** The plain colours, for props that take one by its name. */
export type ColorName = {
  [Name in keyof typeof palette]: (typeof palette)[Name] extends string ? Name : never
}[keyof typeof palette]
