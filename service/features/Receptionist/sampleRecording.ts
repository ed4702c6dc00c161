const RATE = 8000;
const SECONDS = 42;

let made: Buffer | undefined;

/**
 * A recording of two voices that hum in turn, one second each. The pitch rises each time, so that the position
 * can be heard.
 */
export function sampleRecording(): Buffer {
	if (made) return made;
	const size = RATE * SECONDS;
	const bytes = Buffer.alloc(44 + size);
	bytes.write("RIFF", 0);
	bytes.writeUInt32LE(36 + size, 4);
	bytes.write("WAVEfmt ", 8);
	bytes.writeUInt32LE(16, 16);
	bytes.writeUInt16LE(1, 20);
	bytes.writeUInt16LE(1, 22);
	bytes.writeUInt32LE(RATE, 24);
	bytes.writeUInt32LE(RATE, 28);
	bytes.writeUInt16LE(1, 32);
	bytes.writeUInt16LE(8, 34);
	bytes.write("data", 36);
	bytes.writeUInt32LE(size, 40);
	for (let at = 0; at < size; at++) {
		const second = Math.floor(at / RATE);
		const pitch = (second % 2 ? 130 : 210) + second * 4;
		const loudness = 40 * Math.sin((Math.PI * (at % RATE)) / RATE);
		bytes[44 + at] = 128 + loudness * Math.sin((2 * Math.PI * pitch * at) / RATE);
	}
	made = bytes;
	return bytes;
}
