import { StyleSheet, View } from 'react-native'
import { Loader } from '#/ui/Loader'

/**
 * The foot of a list while its next page loads. It keeps its room: a list that changes its length is at its end
 * anew, and would ask a failing server again and again.
 */
export const NextPageLoader = ({ isFetching }: { isFetching: boolean }) => (
  <View style={styles.room}>
    <Loader size="small" isFetching={isFetching} />
  </View>
)

const styles = StyleSheet.create({
  room: { height: 40, paddingBottom: 20 },
})
