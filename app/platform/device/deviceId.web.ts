import { storedId } from './storedId'

export const getDeviceId = (): Promise<string> => storedId('@device_uuid')
