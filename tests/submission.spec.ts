/*
 * Covers sending product photos: for a product the catalog lacks, for a known one, and along with
 * an issue report. Every test begins with scan, which sets up a simulated camera, signs in and
 * shows it a barcode; takePhoto then serves each photo step. The forms that reach the backend are
 * compared field by field, while held or failing answers show what happens to users who retry,
 * move on or leave.
 */
import type { Page } from '@playwright/test'
import { giveCamera } from './camera'
import { type Backend, button, expect, expectAlert, openSignedIn, openTab, press, test } from './journey'

const REQUEST = '/catalog/lookup/createProductRequest'
const UPLOAD = '/catalog/lookup/uploadProductPhotos'
const REPORT = '/catalog/lookup/reportIssue'

const KNOWN = '9521000001374'
const UNKNOWN = '036000291452'

const scan = async (page: Page, backend: Backend, code: string, email = 'shopper@home.example') => {
  const camera = await giveCamera(page)
  await openSignedIn(page, backend, email)
  await openTab(page, 'Scan')
  // A code of 12 digits is drawn as UPC-A, and the others here have 13 digits and are drawn as
  // EAN-13.
  await camera.show(code.length === 12 ? 'upc-a' : 'ean-13', code)
  return camera
}

/**
 * The video must be visible first, since there is no picture to take before the camera runs.
 */
const takePhoto = async (page: Page) => {
  await expect(page.locator('video')).toBeVisible()
  await press(page, 'Take photo')
}

/**
 * Builds the two file fields in the order they are sent. For 036000291452 the names are
 * p036000291452.png and i036000291452.png; the size varies, so any number is accepted.
 */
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
  const camera = await scan(page, backend, UNKNOWN)
  await press(page, 'Add product photo')

  await takePhoto(page)
  await expect(page.getByRole('img', { name: 'Front of Package' })).toBeVisible()
  // The camera is released while a finished photo is on display, and is on again once scanning
  // continues.
  expect(await camera.isOn()).toBe(false)
  await press(page, 'Retake')
  await takePhoto(page)
  await press(page, 'Next')
  // Both start together because the file chooser can open before the press has finished, and a
  // later wait would miss it.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'Upload photo from library'),
  ])
  await chooser.setFiles('assets/readme.png')
  await expect(button(page, 'Back')).toBeVisible()
  await press(page, 'Next')
  await expect(button(page, 'Submit')).toBeDisabled()
  await press(page, /Pantry/)

  // The delay keeps the first answer pending while the second click of the double click lands. Two
  // forms are expected at the end, one from the double click and one from the retry, so the extra
  // click must send nothing.
  await backend.fault({ path: REQUEST, delayMs: 500, json: { status: 'failed' } })
  await button(page, 'Submit').dblclick()
  await expect(button(page, '... Waiting')).toBeDisabled()
  await expectAlert(page, 'Something went wrong')
  await press(page, 'Submit')

  await expect(page.getByText('Thank You!')).toBeVisible()
  await press(page, 'Continue scanning')
  await expect(page.getByText('Thank You!')).toBeHidden()
  expect(await camera.isOn()).toBe(true)
  const form = [...filesOf(UNKNOWN), ['upc', UNKNOWN], ['categoryName', '100103']]
  expect(await formsSentTo(backend, REQUEST)).toEqual([form, form])
})

test('a report arrives with its photos, and another try sends only what failed', async ({
  page,
  backend,
}) => {
  await scan(page, backend, KNOWN, 'admin@work.example')
  await button(page, 'Report Issue').press('Enter')
  await page.getByRole('checkbox', { name: 'Image' }).click()
  await press(page, 'Submit a photo')
  await takePhoto(page)
  await press(page, 'Next')
  await takePhoto(page)

  await backend.fault({ path: REPORT, status: 400, json: { description: 'Reported already' } })
  await press(page, 'Submit')
  await expectAlert(page, 'Reported already')
  await press(page, 'Submit')

  await expect(page.getByText('Your photo has been submitted!')).toBeVisible()
  await expect(page.getByText('Thank You!')).toBeVisible()
  const photos = [...filesOf(KNOWN), ['upc', KNOWN]]
  const report = [...photos, ['issues', 'wrong_image']]
  // The photo upload succeeded the first time and must not be repeated, whereas the refused report
  // is sent twice with identical contents.
  expect(await formsSentTo(backend, UPLOAD)).toEqual([photos])
  expect(await formsSentTo(backend, REPORT)).toEqual([report, report])
})

test('photos that arrive late leave the next product alone', async ({ page, backend }) => {
  const camera = await scan(page, backend, KNOWN)
  await press(page, 'Add a photo of this product')
  await takePhoto(page)
  await press(page, 'Next')
  await takePhoto(page)
  await backend.fault({ path: UPLOAD, held: true, json: { status: 'success' } })
  const answer = page.waitForResponse(`**${UPLOAD}`)
  await press(page, 'Submit')
  // The next barcode is in view before the photo screens are left, while the upload of the first
  // product is still unanswered.
  await camera.show('ean-13', '9521000005488')
  for (let step = 0; step < 4; step += 1) await press(page, 'Go back')
  // The lookahead rejects the first product's dialog, so only the sheet of the newly scanned
  // product satisfies the wait.
  const next = page.getByRole('dialog', { name: /^Product details for (?!Wild Blueberry)/ })
  await next.waitFor()
  await backend.release()
  await answer
  // Time for a late success to do harm: it must not close or replace the dialog of the next
  // product.
  await page.waitForTimeout(500)
  await expect(next).toBeVisible()
})

test('whoever leaves while photos are being sent learns that they were refused', async ({
  page,
  backend,
}) => {
  await scan(page, backend, KNOWN)
  await press(page, 'Add a photo of this product')
  await takePhoto(page)
  await press(page, 'Next')
  await takePhoto(page)
  await backend.fault({ path: UPLOAD, held: true, json: { status: 'failed' } })
  await press(page, 'Submit')
  const pressHeader = () => press(page, 'Go back')
  const pressBrowser = () => page.goBack()
  // Each of the two photo steps takes two steps back. The list alternates between the browser's
  // button and the one in the header, so that both are tried on either step.
  for (const [title, goBack] of [
    ['Ingredients List', pressBrowser],
    ['Ingredients List', pressHeader],
    ['Front of Package', pressBrowser],
    ['Front of Package', pressHeader],
  ] as const) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible()
    await goBack()
  }
  await expect(button(page, 'Take photo')).toBeHidden()
  await backend.release()
  await expect(page.getByText('Your photos were not sent')).toBeVisible()
})

test('the torch lights each photo once it is on', async ({ page, backend }) => {
  // The script runs before the app's own code and replaces applyConstraints with a recorder, so
  // the torch request can be read without real hardware.
  await page.addInitScript(() => {
    const lit: unknown[] = []
    MediaStreamTrack.prototype.applyConstraints = async constraints => {
      lit.push(constraints?.advanced)
    }
    Object.assign(globalThis, { lit })
  })
  await scan(page, backend, KNOWN)
  await press(page, 'Add a photo of this product')
  await takePhoto(page)
  await expect(button(page, 'Retake')).toBeVisible()
  await press(page, 'Toggle Torch')
  await press(page, 'Next')
  // The outer list holds the calls and the inner one the advanced constraints of a call. The torch
  // was switched on while a photo was showing, and exactly one request may follow when the next
  // camera opens.
  await expect.poll(() => page.evaluate('lit')).toEqual([[{ torch: true }]])
})
