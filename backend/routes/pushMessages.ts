import { type ApiRoutes, refuse, succeed } from '#/backend/replies'
import { readForm } from '#/backend/requests'

export const pushMessageRoutes = (api: ApiRoutes) => {
  api.post('/pushNotification/saveToken', async context => {
    const { user } = context.var
    const form = await readForm(context)
    const deviceId = form.get('deviceId')
    if (typeof deviceId !== 'string' || !deviceId) return refuse(context, 'Missing device id')
    if (form.has('profileId') && form.get('profileId') !== String(user.id))
      return refuse(context, 'This is the profile of somebody else')
    if (!user.deviceTokens.includes(deviceId)) user.deviceTokens.push(deviceId)
    return succeed(context)
  })
}
