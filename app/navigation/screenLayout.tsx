import type { ReactElement, ReactNode } from 'react'
import { BaseStyle } from '#/ui/BaseStyle'
import { ErrorBoundary } from '#/ui/ErrorBoundary'
import { HeaderContext, WayBack } from './WayBack'

const FailedScreen = ({ children }: { children: ReactNode }) => (
  <BaseStyle isSafeArea>
    <WayBack />
    {children}
  </BaseStyle>
)

interface Props {
  route: { params?: unknown }
  options: { headerShown?: boolean }
  children: ReactElement
}

/** For every navigator: around each of its screens. */
export const screenLayout = ({ route, options, children }: Props) => (
  <HeaderContext value={options.headerShown !== false}>
    <ErrorBoundary frame={FailedScreen} subject={route.params}>
      {children}
    </ErrorBoundary>
  </HeaderContext>
)
