import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { useHeld } from '#/features/explore/useHeld'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { PollForm } from './PollForm'
import type { usePoll } from './usePoll'

interface Props extends Pick<ReturnType<typeof usePoll>, 'poll' | 'vote'> {
  isRefreshing: boolean
}

/**
 * Asks the question of the week if there is one that the user has not answered. A poll that comes late stays
 * away until people return or refresh the home, or it would push down what they look at.
 */
export function Polls({ poll, vote, isRefreshing }: Props) {
  const isInView = useIsFocused()
  const isDue = useHeld(poll?.isEnabled === true, isInView && !isRefreshing)
  const [isOpen, setIsOpen] = useState(false)
  if (!poll || !isDue) return null

  const close = () => setIsOpen(false)
  return (
    <View style={styles.place}>
      <Touchable onPress={() => setIsOpen(!isOpen)} style={styles.bar}>
        <View style={styles.icon}>
          <PoolIcon />
        </View>
        <Text style={styles.label}>Take a Weekly Poll</Text>
      </Touchable>
      {poll.options && (
        <PollForm
          isVisible={isOpen}
          poll={{ ...poll, options: poll.options }}
          onClose={close}
          onSubmit={optionsIds => vote(optionsIds, close)}
        />
      )}
    </View>
  )
}

const PoolIcon = makeIcon({
  width: 30,
  height: 30,
  viewBox: '0 0 30 30',
  color: 'white',
  lines: ['M7 23V15', 'M15 23V7', 'M23 23V11'],
  lineWidth: 4,
})

const styles = StyleSheet.create({
  place: { marginHorizontal: 24 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.pollsPrimary,
  },
  icon: { padding: 8, borderRadius: 12, backgroundColor: Colors.accent },
  label: {
    flexShrink: 1,
    color: Colors.white,
    fontSize: Fonts.size.input,
    fontWeight: Fonts.weight.semiBold,
  },
})
