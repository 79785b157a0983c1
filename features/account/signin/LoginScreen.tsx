import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GRADIENT_HEADER_HEIGHT } from '#/app/constants'
import { Colors, Fonts, Metrics } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
import { GradientHeader } from '#/ui/GradientHeader'
import { InternetConnectionModal } from '#/ui/InternetConnectionModal'
import { ErrorText } from '#/ui/inputs/ErrorText'
import { Loader } from '#/ui/Loader'
import { Title } from '#/ui/Title'
import { LoginServices } from './LoginServices'
import { Policy } from './Policy'
import { SkipAuth } from './SkipAuth'
import { useLogin } from './useLogin'

/** Where somebody without a session chooses how to get one. */
export function LoginScreen() {
  const { top, bottom } = useSafeAreaInsets()
  const scroller = useRef<ScrollView>(null)
  /** In the next frame, when the message has made room for itself. */
  const scrollToConsents = () => requestAnimationFrame(() => scroller.current?.scrollToEnd())
  const { error, setError, loading, setLoading, ensurePolicyAccepted, policyError, ...consents } =
    useLogin(scrollToConsents)

  return (
    <BaseStyle style={styles.screen} shouldShowNoConnectionModal={false}>
      <InternetConnectionModal customWrapperStyles={[styles.noConnection, { top }]} />
      <GradientHeader withoutBackButton />
      <ScrollView
        ref={scroller}
        style={{ marginTop: top + GRADIENT_HEADER_HEIGHT }}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        showsVerticalScrollIndicator={false}
      >
        <Title role="heading" style={styles.title}>
          Create your account
        </Title>
        <LoginServices
          setLoading={setLoading}
          setError={setError}
          ensurePolicyAccepted={ensurePolicyAccepted}
        />
        <SkipAuth
          setIsLoading={setLoading}
          setErrorMessage={setError}
          ensurePolicyAccepted={ensurePolicyAccepted}
        />
        <ErrorText data={error} />
        <Policy {...consents} error={policyError} />
      </ScrollView>
      {loading && <Loader global customStyles={styles.loader} />}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  noConnection: { position: 'absolute', zIndex: 2, width: Metrics.screenWidth - 48 },
  content: { flexGrow: 1, gap: 24, paddingTop: 24, paddingHorizontal: 24 },
  title: { fontWeight: Fonts.weight.bold, textAlign: 'center' },
  loader: { zIndex: 3, backgroundColor: Colors.cloud },
})
