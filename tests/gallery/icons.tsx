import { createElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import * as sharedIcons from '#/ui/icons'
import { WelcomeLogo } from '#/ui/icons/WelcomeLogo'
import { LikeButtonView } from '#/ui/LikeButtonView'
import { Text } from '#/ui/Text'
import { Page } from './Page'

const { CheckedIcon, Close, ...dark } = sharedIcons
const white = { CheckedIcon, Close, WelcomeLogo }

const Icons = () => (
  <Page>
    <View style={styles.grid}>
      {Object.entries(dark).map(([name, icon]) => (
        <View key={name} style={styles.cell}>
          {createElement(icon)}
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
      <LikeButtonView isFavorite />
      <LikeButtonView isFavorite={false} size={60} heartSize={28} />
    </View>
    <View style={[styles.grid, styles.accent]}>
      {Object.entries(white).map(([name, icon]) => (
        <View key={name}>{createElement(icon)}</View>
      ))}
    </View>
  </Page>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  cell: { width: 100, alignItems: 'center', gap: 4 },
  name: { color: Colors.textTertiary, fontSize: Fonts.size.small / Fonts.fontScale },
  accent: { padding: 16, backgroundColor: Colors.accent },
})

export const icons = { Icons }
