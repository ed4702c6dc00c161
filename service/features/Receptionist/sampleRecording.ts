import { once } from "../../core/features";

const SAMPLES_PER_SECOND = 8000;
const SAMPLE_COUNT = 42 * SAMPLES_PER_SECOND;
const HEADER_SIZE = 44;

/** The beginning of a WAVE file with one channel and one byte for each sample. */
function waveHeader(): Buffer {
	const header = Buffer.alloc(HEADER_SIZE);
	header.write("RIFF", 0);
	header.writeUInt32LE(HEADER_SIZE - 8 + SAMPLE_COUNT, 4);
	header.write("WAVEfmt ", 8);
	header.writeUInt32LE(16, 16); // the length of this part
	header.writeUInt16LE(1, 20); // not compressed
	header.writeUInt16LE(1, 22); // channels
	header.writeUInt32LE(SAMPLES_PER_SECOND, 24);
	header.writeUInt32LE(SAMPLES_PER_SECOND, 28); // bytes per second
	header.writeUInt16LE(1, 32); // bytes per sample
	header.writeUInt16LE(8, 34); // bits per sample
	header.write("data", 36);
	header.writeUInt32LE(SAMPLE_COUNT, 40);
	return header;
}

/** The loudness at one moment, where 128 is silence. */
function sampleAt(index: number): number {
	const second = Math.floor(index / SAMPLES_PER_SECOND);
	const isSecondVoice = second % 2 === 1;
	const pitch = (isSecondVoice ? 130 : 210) + second * 4;
	const amplitude = 40 * Math.sin((Math.PI * (index % SAMPLES_PER_SECOND)) / SAMPLES_PER_SECOND);
	return 128 + amplitude * Math.sin((2 * Math.PI * pitch * index) / SAMPLES_PER_SECOND);
}

/**
 * A recording of two voices that hum in turn, one second each. The pitch rises each time, so that the position
 * can be heard. It is created at the first use, since that takes a while.
 */
export const sampleRecording = once(() => {
	const samples = Buffer.from(Array.from({ length: SAMPLE_COUNT }, (_, index) => sampleAt(index)));
	return Buffer.concat([waveHeader(), samples]);
});
