/**
 * Builds a WAV sound in memory, a 44-byte header and then the samples, and returns it as a base64
 * data URL.
 */
const RATE = 8000;
const notes = [262, 330, 392, 523, 392, 330, 294, 349, 440, 587, 440, 349];
const SECONDS_PER_NOTE = 0.25;

/** A short melody, as the address of a sound. */
export function tune() {
  // One byte per sample makes this the byte count too: 12 notes * 0.25 s * 8000 = 24000.
  const length = notes.length * SECONDS_PER_NOTE * RATE;
  const sound = new DataView(new ArrayBuffer(44 + length));
  const text = (at: number, letters: string) =>
    [...letters].forEach((letter, index) => {
      sound.setUint8(at + index, letter.charCodeAt(0));
    });
  text(0, 'RIFF');
  // Counts what follows the first 8 bytes, here 24036; `true` writes little-endian, as RIFF
  // requires.
  sound.setUint32(4, 36 + length, true);
  text(8, 'WAVEfmt ');
  sound.setUint32(16, 16, true);
  // Uncompressed, one channel, one byte for each sample.
  sound.setUint16(20, 1, true);
  sound.setUint16(22, 1, true);
  sound.setUint32(24, RATE, true);
  sound.setUint32(28, RATE, true);
  sound.setUint16(32, 1, true);
  sound.setUint16(34, 8, true);
  text(36, 'data');
  sound.setUint32(40, length, true);
  for (let at = 0; at < length; at++) {
    const time = at / RATE;
    const note = notes[Math.floor(time / SECONDS_PER_NOTE)];
    const fading = 1 - (time % SECONDS_PER_NOTE) / SECONDS_PER_NOTE;
    // Eight-bit samples are unsigned with silence at 128, so the wave stays within 88 to 168.
    sound.setUint8(44 + at, 128 + 40 * fading * Math.sin(2 * Math.PI * note * time));
  }
  const bytes = Array.from(new Uint8Array(sound.buffer), byte => String.fromCharCode(byte));
  return `data:audio/wav;base64,${btoa(bytes.join(''))}`;
}
