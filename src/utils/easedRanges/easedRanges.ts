/**
 * Turns an eased curve into points joined by straight lines.
 */
const STEPS_PER_CURVE = 8;

/** Splits a curve into short pieces for `interpolate`, since native animations only interpolate linearly. */
export function easedRanges(
	inputs: readonly number[],
	outputs: readonly number[],
	easing: (progress: number) => number,
): { inputRange: number[]; outputRange: number[] } {
	const inputRange = inputs.slice(0, 1);
	const outputRange = outputs.slice(0, 1);
	for (let index = 1; index < inputs.length; index++) {
		const [inputStart = 0, inputEnd = 0] = inputs.slice(index - 1);
		const [outputStart = 0, outputEnd = 0] = outputs.slice(index - 1);
		// A flat stretch needs no points in between.
		const steps = outputStart === outputEnd ? 1 : STEPS_PER_CURVE;
		for (let step = 1; step <= steps; step++) {
			// From 0 to 100 with a squared easing, step 4 of 8 is progress 0.5 and output 25. The
			// easing should return 1 at 1 to meet the given output.
			const progress = step / steps;
			inputRange.push(inputStart + (inputEnd - inputStart) * progress);
			outputRange.push(outputStart + (outputEnd - outputStart) * easing(progress));
		}
	}
	return { inputRange, outputRange };
}
