import { settings } from '#/app/platform/settings'
import { makeIcon } from '#/ui/icons/makeIcon'

const InstagramIcon = makeIcon({
  width: 20,
  height: 20,
  viewBox: '0 0 20 20',
  isScaled: true,
  color: 'textTertiary',
  shapes: [
    'M6 0H14A6 6 0 0 1 20 6V14A6 6 0 0 1 14 20H6A6 6 0 0 1 0 14V6A6 6 0 0 1 6 0ZM6 1.8A4.2 4.2 0 0 0 1.8 6V14A4.2 4.2 0 0 0 6 18.2H14A4.2 4.2 0 0 0 18.2 14V6A4.2 4.2 0 0 0 14 1.8ZM15.1 10A5.1 5.1 0 1 1 4.9 10A5.1 5.1 0 1 1 15.1 10ZM13.3 10A3.3 3.3 0 1 0 6.7 10A3.3 3.3 0 1 0 13.3 10ZM16.5 4.7A1.2 1.2 0 1 1 14.1 4.7A1.2 1.2 0 1 1 16.5 4.7Z',
  ],
})

const YoutubeIcon = makeIcon({
  width: 20,
  height: 18,
  viewBox: '0 0 20 18',
  isScaled: true,
  color: 'textTertiary',
  shapes: [
    'M10 2C13 2 15.8 2.1 17.4 2.5A2.5 2.5 0 0 1 19.5 4.6A25 25 0 0 1 19.5 13.4A2.5 2.5 0 0 1 17.4 15.5C15.8 15.9 13 16 10 16S4.2 15.9 2.6 15.5A2.5 2.5 0 0 1 .5 13.4A25 25 0 0 1 .5 4.6A2.5 2.5 0 0 1 2.6 2.5C4.2 2.1 7 2 10 2ZM8 6V12L13.2 9Z',
  ],
})

const TiktokIcon = makeIcon({
  width: 18,
  height: 20,
  viewBox: '0 0 18 20',
  isScaled: true,
  color: 'textTertiary',
  shapes: [
    'M12.6 0H9.2V13.7A2.9 2.9 0 1 1 7.2 10.9V7.4A6.3 6.3 0 1 0 12.6 13.7V6.7A8 8 0 0 0 17.3 8.2V4.8A4.7 4.7 0 0 1 12.6 0Z',
  ],
})

const FacebookIcon = makeIcon({
  width: 12,
  height: 20,
  viewBox: '0 0 12 20',
  isScaled: true,
  color: 'textTertiary',
  shapes: [
    'M7.7 20V11.2H10.9L11.4 7.6H7.7V5.4C7.7 4.3 8.2 3.5 9.6 3.5H11.6V.3C11 .1 10 0 9 0C6 0 4 1.8 4 4.9V7.6H.6V11.2H4V20Z',
  ],
})

export const socialLinks = [
  { id: 'instagram', Icon: InstagramIcon, link: settings.INSTAGRAM_URL },
  { id: 'youtube', Icon: YoutubeIcon, link: settings.YOUTUBE_URL },
  { id: 'tiktok', Icon: TiktokIcon, link: settings.TIKTOK_URL },
  { id: 'facebook', Icon: FacebookIcon, link: settings.FACEBOOK_URL },
]
