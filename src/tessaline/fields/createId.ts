/** A random version 4 UUID for local use. The phones' JavaScript engine has no function for it. */
export const createId = (): string =>
	"10000000-1000-4000-8000-100000000000".replace(/[018]/g, (digit) =>
		(Number(digit) ^ ((Math.random() * 16) >> (Number(digit) / 4))).toString(16),
	);
