import { canOpenLink, openLink } from './links'

const opened = jest.spyOn(window, 'open').mockReturnValue(null)
beforeEach(() => opened.mockClear())

test.each<[link: string, ...call: string[]]>([
  ['https://shop.example/item?id=1', 'https://shop.example/item?id=1', '_blank', 'noopener'],
  ['HTTP://shop.example', 'http://shop.example/', '_blank', 'noopener'],
  // In a tab of its own, people would be left with an empty page.
  ['mailto:help@shop.example', 'mailto:help@shop.example', '_self'],
  ['tel:+15550100', 'tel:+15550100', '_self'],
  ['itms-apps://apps.example/id1', 'itms-apps://apps.example/id1', '_self'],
  ['market://details?id=app', 'market://details?id=app', '_self'],
])('opens %s', async (link, ...call) => {
  await openLink(link)
  expect(opened.mock.calls).toEqual([call])
  expect(await canOpenLink(link)).toBe(true)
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
