import { useWindowDimensions } from 'react-native'

/** While the screen is in front the phone may be turned. Gives the width that photos have then. */
export const useTurnableScreen = () => useWindowDimensions().width
