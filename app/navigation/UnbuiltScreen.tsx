import { useRoute } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Title } from '#/ui/Title'
import { PlainScreen } from './PlainScreen'

/** Holds the place of a screen that is still to be built, with what is there of it already. */
export function UnbuiltScreen({ children }: { children?: ReactNode }) {
  const { name } = useRoute()
  return (
    <PlainScreen>
      {children}
      <View style={styles.middle}>
        <Title>{name}</Title>
      </View>
    </PlainScreen>
  )
}

/** For the records of screens. */
export const unbuilt = { getComponent: () => UnbuiltScreen }

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
