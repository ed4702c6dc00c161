const { __asyncGenerator, __asyncValues, __await, __awaiter } = require("./tslib");

/** What a library's compiler makes of `async function*` and of `for await`. */
const chunks = (read: () => Promise<string | undefined>, release: () => void) =>
	__asyncGenerator(undefined, [], function* (): Generator<unknown, unknown, string | undefined> {
		try {
			for (;;) {
				const chunk = yield __await(read());
				if (!chunk) return yield __await(undefined);
				yield yield __await(chunk);
			}
		} finally {
			release();
		}
	});

it("reads a stream to its end, to a failure or as far as somebody wants it, and lets go of it", async () => {
	const release = jest.fn();
	const reader =
		(...answers: (string | Error | undefined)[]) =>
		async () => {
			const answer = answers.shift();
			if (answer instanceof Error) throw answer;
			return answer;
		};
	const collect = (read: () => Promise<string | undefined>, limit = 9) =>
		__awaiter(undefined, undefined, undefined, function* (): Generator<unknown, unknown, never> {
			const found: unknown[] = [];
			const values = __asyncValues(chunks(read, release));
			while (found.length < limit) {
				const { done, value }: IteratorResult<unknown> = yield values.next();
				if (done) return found;
				found.push(value);
			}
			yield values.return?.(undefined);
			return found;
		});
	await expect(collect(reader("a", "b"))).resolves.toEqual(["a", "b"]);
	await expect(collect(reader("a", "b", "c"), 2)).resolves.toEqual(["a", "b"]);
	await expect(collect(reader("a", new Error("cut off")))).rejects.toThrow("cut off");
	expect(release).toHaveBeenCalledTimes(3);
});
