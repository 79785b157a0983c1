import { useEffect, useState } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  isFetching?: boolean | null
  /** Covers the whole parent. */
  global?: boolean
  size?: 'large' | 'small'
  customStyles?: StyleProp<ViewStyle>
}

/** A short wait shows no spinner, which would only flash. One that covers its parent shows at once. */
export const Loader = ({ isFetching = true, ...wait }: Props) => isFetching && <Waiting {...wait} />

function Waiting({ global, size = 'large', customStyles }: Props) {
  const isLong = useIsLongWait()
  return (
    <View style={[styles.container, global && StyleSheet.absoluteFill, customStyles]}>
      <ActivityIndicator
        size={size}
        color="gray"
        accessibilityLabel="Loading"
        style={!global && !isLong && styles.unseen}
      />
    </View>
  )
}

const SHORT_WAIT_MS = 200

const useIsLongWait = () => {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SHORT_WAIT_MS)
    return () => clearTimeout(timer)
  }, [])
  return isLong
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
