/** The few parts of "tslib" that the first screen's libraries call, in a browser's own words. */
export const __assign = Object.assign;

export const __asyncValues = (values) => values[Symbol.asyncIterator]();

class Awaited {
	constructor(value) {
		this.value = value;
	}
}
export const __await = (value) => new Awaited(value);

/** Runs a generator: what `isAwaited` finds goes back into it once it is there, all else comes out. */
async function* run(generator, isAwaited) {
	let step = generator.next();
	try {
		while (!step.done) {
			if (!isAwaited(step.value)) {
				step = generator.next(yield step.value);
				continue;
			}
			let value;
			try {
				value = await (step.value instanceof Awaited ? step.value.value : step.value);
			} catch (error) {
				step = generator.throw(error);
				continue;
			}
			step = generator.next(value);
		}
		return step.value;
	} finally {
		generator.return();
	}
}

export const __asyncGenerator = (self, parameters, generator) =>
	run(generator.apply(self, parameters), (value) => value instanceof Awaited);

export const __awaiter = async (self, parameters, _, generator) =>
	(await run(generator.apply(self, parameters ?? []), () => true).next()).value;
