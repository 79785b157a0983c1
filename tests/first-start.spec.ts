import { button, expect, press, seedStorage, test } from './journey'

test('a first start leads through the welcome, the quiz and a sign-in; the next one opens the home tab', async ({
  page,
  backend,
}) => {
  await page.addInitScript(() => {
    globalThis.dudovadizivadSignIn = { google: 'ann' }
  })
  const question = (text: string) => page.getByRole('heading', { name: text })
  await page.goto('/')

  await press(page, 'Get Started')
  await page.getByRole('checkbox', { name: 'Finding new products' }).click()
  await press(page, 'Continue')
  await expect(question('Where do you shop?')).toBeInViewport({ ratio: 1 })
  await page.getByRole('checkbox', { name: 'Marlow Market' }).click()
  await button(page, 'Go back').first().click()
  await expect(question('What brings you here?')).toBeInViewport({ ratio: 1 })
  await press(page, 'Continue')
  await press(page, 'Continue')
  await press(page, 'Continue')
  await press(page, 'Submit')

  for (const consent of ['Privacy Policy', 'End User License Agreement'])
    await page.getByRole('checkbox', { name: consent }).click()
  await press(page, 'Continue with Google')
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible()
  await expect
    .poll(async () => (await backend.requests('/profile/onboarding/answer')).map(({ json }) => json))
    .toEqual([
      {
        answers: [
          { id: 300101, type: 'custom', options: [{ id: '3001015' }] },
          { id: 300102, type: 'store', options: [{ id: expect.stringMatching(/^\d+$/) }] },
        ],
      },
    ])

  await page.reload()
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible()
})

for (const { name, answer } of [
  { name: 'there are no questions', answer: { json: { status: 'success', questions: [], total: 0 } } },
  { name: 'the questions cannot be loaded', answer: { drop: true } },
])
  test(`the quiz lets a new user pass when ${name}`, async ({ page, backend }) => {
    await backend.fault({ method: 'GET', path: '/profile/onboarding', times: 9, ...answer })
    await page.goto('/')
    await press(page, 'Get Started')
    await expect(page.getByRole('heading', { name: 'Create your account' })).toBeVisible()
  })

test('putting the quiz off leads to the sign-in, which shows the consents that it asks for', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 480 })
  await page.goto('/')
  await press(page, 'Get Started')
  await press(page, 'Remind me later')
  const lastConsent = page.getByRole('checkbox', { name: 'End User License Agreement' })
  await expect(lastConsent).not.toBeInViewport({ ratio: 1 })
  await press(page, 'Continue as a guest')
  await expect(lastConsent).toBeInViewport({ ratio: 1 })
})

test('the quiz loads again when a session that has run out ends meanwhile', async ({ page, backend }) => {
  await seedStorage(page, { '@access_token': 'old', '@refresh_token': 'old', '@quiz_timer': '1' })
  await backend.fault({
    method: 'POST',
    path: '/oauth/token',
    delayMs: 1500,
    status: 400,
    json: { error: 'invalid_grant' },
  })
  await backend.fault({ method: 'GET', path: '/profile/onboarding', times: 2, delayMs: 4000 })
  await page.goto('/')
  await press(page, 'Get Started')
  await expect(page.getByRole('heading', { name: 'What brings you here?' })).toBeVisible({ timeout: 15_000 })
})
