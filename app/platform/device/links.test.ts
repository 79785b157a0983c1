import { Linking } from 'react-native'
import { canOpenLink, openLink } from './links'

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
beforeEach(() => opened.mockClear())

test.each([
  'https://shop.example/item?id=1',
  'HTTP://shop.example',
  'mailto:help@shop.example',
  'tel:+15550100',
  'itms-apps://apps.example/id1',
  'market://details?id=app',
])('opens %s', async url => {
  await openLink(url)
  expect(opened).toHaveBeenCalledWith(url)
  expect(await canOpenLink(url)).toBe(true)
})

test.each([
  'javascript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<p>',
  'file:///etc/hosts',
  'intent://scan#Intent;end',
  'shop.example',
  '',
])('refuses %j', async url => {
  await expect(openLink(url)).rejects.toThrow('This link cannot be opened.')
  expect(opened).not.toHaveBeenCalled()
  expect(await canOpenLink(url)).toBe(false)
})
