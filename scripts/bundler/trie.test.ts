const { Trie } = require("@wry/trie");
const { Trie: PackageTrie } = jest.requireActual("../../node_modules/@wry/trie");

test.each([true, false])(
	"finds and removes as the package does (objects held weakly: %s)",
	(isWeak) => {
		const all = ["a", "b", 1, null, undefined, { an: "object" }, () => "a function"];
		let state = 7;
		const roll = (sides: number) => {
			state = (state * 48271) % 2147483647;
			return state % sides;
		};
		let made = 0;
		const [ours, theirs] = [Trie, PackageTrie].map(
			(Kind) => new Kind(isWeak, (keys: unknown[]) => ({ keys, made: made++ >> 1 })),
		);
		for (let step = 0; step < 3000; step++) {
			const keys = Array.from({ length: roll(4) }, () => all[roll(all.length)]);
			const method = ["lookupArray", "peekArray", "removeArray"][roll(3)] ?? "";
			expect(ours[method](keys)).toEqual(theirs[method](keys));
		}
		expect(made).toBeGreaterThan(100);
	},
);
