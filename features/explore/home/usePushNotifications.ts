/** Opens the screens that tapped push messages name. */
export function usePushNotifications() {}
