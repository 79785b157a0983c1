/** Makes the scanner's two sounds: `npx tsx scripts/sounds.ts`. */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'

const RATE = 22_050

interface Note {
  /** In seconds. */
  start: number
  pitch: number
}

/** A bell that is struck: overtones that fade sooner than the tone itself. */
const strike = (seconds: number, pitch: number) => {
  const ring = (multiple: number, loudness: number, fade: number) =>
    loudness * Math.sin(2 * Math.PI * pitch * multiple * seconds) * Math.exp(-seconds * fade)
  const attack = Math.min(1, seconds / 0.004)
  return attack * (ring(1, 0.6, 9) + ring(2, 0.2, 14) + ring(3, 0.08, 22))
}

const play = (length: number, notes: Note[]) =>
  Int16Array.from({ length: length * RATE }, (_, index) => {
    const now = index / RATE
    const sounding = notes.filter(({ start }) => now >= start)
    const sum = sounding.reduce((total, { start, pitch }) => total + strike(now - start, pitch), 0)
    const ending = Math.min(1, (length - now) / 0.03)
    return Math.round(sum * ending * 0.6 * 32_767)
  })

/** One channel of 16 bits, uncompressed. */
const asWav = (samples: Int16Array) => {
  const header = Buffer.alloc(44)
  header.write('RIFF')
  header.writeUInt32LE(36 + samples.byteLength, 4)
  header.write('WAVEfmt ', 8)
  header.writeUInt32LE(16, 16)
  header.writeUInt16LE(1, 20)
  header.writeUInt16LE(1, 22)
  header.writeUInt32LE(RATE, 24)
  header.writeUInt32LE(RATE * 2, 28)
  header.writeUInt16LE(2, 32)
  header.writeUInt16LE(16, 34)
  header.write('data', 36)
  header.writeUInt32LE(samples.byteLength, 40)
  return Buffer.concat([header, Buffer.from(samples.buffer)])
}

const save = (name: string, samples: Int16Array) =>
  writeFileSync(join(__dirname, '../features/scan/result', `${name}.wav`), asWav(samples))

// "Approved" steps up, "not approved" steps down and is lower.
save(
  'approved',
  play(0.5, [
    { start: 0, pitch: 783.99 },
    { start: 0.11, pitch: 1174.66 },
  ]),
)
save(
  'not_approved',
  play(0.55, [
    { start: 0, pitch: 392 },
    { start: 0.15, pitch: 277.18 },
  ]),
)
