const STEPS = 8;

/** Splits a curve into short pieces for `interpolate`, since native animations only interpolate linearly. */
export function easedRanges(
	inputs: readonly number[],
	outputs: readonly number[],
	easing: (part: number) => number,
): { inputRange: number[]; outputRange: number[] } {
	const inputRange = inputs.slice(0, 1);
	const outputRange = outputs.slice(0, 1);
	for (let at = 1; at < inputs.length; at++) {
		const [from = 0, to = 0] = inputs.slice(at - 1);
		const [start = 0, end = 0] = outputs.slice(at - 1);
		const steps = start === end ? 1 : STEPS;
		for (let step = 1; step <= steps; step++) {
			const part = step / steps;
			inputRange.push(from + (to - from) * part);
			outputRange.push(start + (end - start) * easing(part));
		}
	}
	return { inputRange, outputRange };
}
