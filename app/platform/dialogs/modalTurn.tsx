import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'

/**
 * How long, in milliseconds, a modal that reports nothing holds up the next one. No report comes if its
 * screen is taken away, or if the system's photo picker keeps it from showing.
 */
const PATIENCE = 1000

interface Reports {
  shown: () => void
  gone: () => void
}

const createLine = () => {
  /** The first has its turn, the others wait for theirs. */
  const line: (() => void)[] = []

  /** Joins the line, and gives a function to leave it. A modal that shows keeps its turn until it is gone. */
  return (come: (reports: Reports) => void) => {
    let timer: ReturnType<typeof setTimeout>
    const gone = () => {
      clearTimeout(timer)
      const place = line.indexOf(start)
      if (place >= 0) line.splice(place, 1)
      if (place === 0) line[0]?.()
    }
    const goneSoon = () => {
      clearTimeout(timer)
      timer = setTimeout(gone, PATIENCE)
    }
    const start = () => {
      goneSoon()
      come({ shown: () => clearTimeout(timer), gone })
    }
    line.push(start)
    if (line[0] === start) start()
    return () => (line[0] === start ? goneSoon() : gone())
  }
}

const Line = createContext(createLine())

/** Wraps the content of a modal. Modals in there are shown by it, and wait only for each other. */
export function InsideModal({ children }: { children: ReactNode }) {
  const [line] = useState(createLine)
  return <Line value={line}>{children}</Line>
}

/**
 * iOS never shows a modal that comes while another is up or on its way out, so there each one waits until
 * those before it have gone. `isInUse` is true from when a modal is due until it has disappeared.
 */
export const useTurn = (isInUse: boolean) => {
  const join = useContext(Line)
  const reports = useRef<Reports>(undefined)
  const [hasTurn, setHasTurn] = useState(Platform.OS !== 'ios')

  useEffect(() => {
    if (!isInUse || Platform.OS !== 'ios') return
    const leave = join(ownReports => {
      reports.current = ownReports
      setHasTurn(true)
    })
    return () => {
      leave()
      setHasTurn(false)
    }
  }, [isInUse, join])

  return { hasTurn, onShown: () => reports.current?.shown(), onGone: () => reports.current?.gone() }
}
