import { useState } from 'react'

export type GeoPermissions = 'allowed' | 'invalid' | 'denied'

/** Whether photos can be sent from where the phone is. */
export function useGeoLocation() {
  const [geoPermissions] = useState<GeoPermissions>('allowed')
  const handleGeoPermissions = async () => {}
  return { geoPermissions, handleGeoPermissions }
}
