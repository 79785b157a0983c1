import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react'

/** Shrinks the text of a line that is too long for it: the browser's toolkit leaves `adjustsFontSizeToFit` out. */
export function FittedLine({ children }: { children: ReactNode }) {
  const whole = useRef<HTMLSpanElement>(null)

  useEffect(() => {
    const text = whole.current
    const line = text?.parentElement
    if (!text || !line) return
    const observer = new ResizeObserver(() => {
      text.style.scale = String(Math.min(1, line.clientWidth / text.offsetWidth))
    })
    observer.observe(line)
    return () => observer.disconnect()
  })

  return (
    <span ref={whole} style={style}>
      {children}
    </span>
  )
}

/** A scaled text still asks for its whole width, so that it grows again once there is room. */
const style: CSSProperties = { display: 'inline-block', transformOrigin: 'left' }
