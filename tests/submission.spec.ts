import type { Page } from '@playwright/test'
import { giveCamera } from './camera'
import { type Backend, expect, openSignedIn, test } from './journey'

const REQUEST = '/catalog/lookup/createProductRequest'
const UPLOAD = '/catalog/lookup/uploadProductPhotos'
const REPORT = '/catalog/lookup/reportIssue'

const KNOWN = '9521000001374'
const UNKNOWN = '036000291452'

const scan = async (page: Page, backend: Backend, code: string, email = 'shopper@home.example') => {
  const camera = await giveCamera(page)
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'Scan' }).click()
  await camera.show(code.length === 12 ? 'upc-a' : 'ean-13', code)
  return camera
}

const controls = (page: Page) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const press = (name: string) => button(name).click()
  const takePhoto = async () => {
    await expect(page.locator('video')).toBeVisible()
    await press('Take photo')
  }
  return { button, press, takePhoto }
}

const filesOf = (barcode: string) =>
  [
    ['productImage', `p${barcode}.png`],
    ['ingredientImage', `i${barcode}.png`],
  ].map(([part, name]) => [part, { name, type: 'image/png', size: expect.any(Number) }])

const formsSentTo = async (backend: Backend, path: string) =>
  (await backend.requests(path)).map(({ form }) => form)

test('a missing product is sent with photos from camera and library, and its category', async ({
  page,
  backend,
}) => {
  const { button, press, takePhoto } = controls(page)
  const camera = await scan(page, backend, UNKNOWN)
  await press('Add product photo')

  await takePhoto()
  await expect(page.getByRole('img', { name: 'Front of Package' })).toBeVisible()
  expect(await camera.isOn()).toBe(false)
  await press('Retake')
  await takePhoto()
  await press('Next')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Upload photo from library')])
  await chooser.setFiles('assets/readme.png')
  await expect(button('Back')).toBeVisible()
  await press('Next')
  await expect(button('Submit')).toBeDisabled()
  await page.getByRole('button', { name: /Pantry/ }).click()

  await backend.fault({ path: REQUEST, delayMs: 500, json: { status: 'failed' } })
  await button('Submit').dblclick()
  await expect(button('... Waiting')).toBeDisabled()
  await press('Submit')

  await expect(page.getByText('Thank You!')).toBeVisible()
  await press('Continue scanning')
  await expect(page.getByText('Thank You!')).toBeHidden()
  expect(await camera.isOn()).toBe(true)
  const form = [...filesOf(UNKNOWN), ['upc', UNKNOWN], ['categoryName', '100103']]
  expect(await formsSentTo(backend, REQUEST)).toEqual([form, form])
})

test('a report arrives with its photos, and another try sends only what failed', async ({
  page,
  backend,
}) => {
  const { button, press, takePhoto } = controls(page)
  await scan(page, backend, KNOWN, 'admin@work.example')
  await button('Report Issue').press('Enter')
  await page.getByRole('checkbox', { name: 'Image' }).click()
  await press('Submit a photo')
  await takePhoto()
  await press('Next')
  await takePhoto()

  await backend.fault({ path: REPORT, status: 400, json: { description: 'Reported already' } })
  await press('Submit')
  await expect(page.getByRole('alertdialog')).toContainText('Reported already')
  await press('OK')
  await press('Submit')

  await expect(page.getByText('Your photo has been submitted!')).toBeVisible()
  await expect(page.getByText('Thank You!')).toBeVisible()
  const photos = [...filesOf(KNOWN), ['upc', KNOWN]]
  const report = [...photos, ['issues', 'wrong_image']]
  expect(await formsSentTo(backend, UPLOAD)).toEqual([photos])
  expect(await formsSentTo(backend, REPORT)).toEqual([report, report])
})

test('whoever leaves while photos are being sent learns that they were refused', async ({
  page,
  backend,
}) => {
  const { button, press, takePhoto } = controls(page)
  await scan(page, backend, KNOWN)
  await press('Add a photo of this product')
  await takePhoto()
  await press('Next')
  await takePhoto()
  await backend.fault({ path: UPLOAD, held: true, json: { status: 'failed' } })
  await press('Submit')
  const pressHeader = () => press('Go back')
  const pressBrowser = () => page.goBack()
  for (const [title, goBack] of [
    ['Ingredients List', pressBrowser],
    ['Ingredients List', pressHeader],
    ['Front of Package', pressBrowser],
    ['Front of Package', pressHeader],
  ] as const) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible()
    await goBack()
  }
  await expect(button('Take photo')).toBeHidden()
  await backend.release()
  await expect(page.getByText('Your photos were not sent')).toBeVisible()
})

test('the torch lights each photo once it is on', async ({ page, backend }) => {
  const { button, press, takePhoto } = controls(page)
  await page.addInitScript(() => {
    const lit: unknown[] = []
    MediaStreamTrack.prototype.applyConstraints = async constraints => {
      lit.push(constraints?.advanced)
    }
    Object.assign(globalThis, { lit })
  })
  await scan(page, backend, KNOWN)
  await press('Add a photo of this product')
  await takePhoto()
  await expect(button('Retake')).toBeVisible()
  await press('Toggle Torch')
  await press('Next')
  await expect.poll(() => page.evaluate('lit')).toEqual([[{ torch: true }]])
})
