import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Fonts } from '#/app/theme'
import { Image } from './Image'
import { Text } from './Text'

/** A list or search that found nothing. */
export function NoResults({
  subTitle = 'We are not getting any results. Please try another search.',
}: {
  subTitle?: string
}) {
  return (
    <Placeholder>
      <Image
        source={require('#/app/Images/no-results-icon.png')}
        contentFit="contain"
        style={styles.noResultsImage}
      />
      <Text role="heading" style={styles.title}>
        No Result
      </Text>
      <Text style={styles.text}>{subTitle}</Text>
    </Placeholder>
  )
}

/** A search picker that found nothing. */
export const NoResultsSearchPlaceholder = () => <NoResults />

/** Invites to type before a search has started. */
export function HappySearchPlaceholder({ text }: { text: string }) {
  return (
    <Placeholder>
      <Image
        source={require('#/app/Images/Search/happy-search.png')}
        contentFit="contain"
        style={styles.searchImage}
      />
      <Text style={[styles.text, styles.invitation]}>{text}</Text>
    </Placeholder>
  )
}

const Placeholder = ({ children }: { children: ReactNode }) => (
  <View style={styles.container}>
    <View style={styles.column}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingTop: 62 },
  column: { maxWidth: 276 * Fonts.fontScale, alignItems: 'center' },
  noResultsImage: { width: 57, height: 86, marginBottom: 29 },
  searchImage: { width: 98, height: 98, marginBottom: 26 },
  title: {
    marginBottom: 11,
    fontSize: Fonts.size.h2,
    lineHeight: 33,
    fontWeight: Fonts.weight.bold,
    textAlign: 'center',
  },
  text: { lineHeight: 22, textAlign: 'center' },
  invitation: { marginHorizontal: 30 },
})
