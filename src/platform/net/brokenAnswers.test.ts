import { endBrokenAnswers } from "./brokenAnswers";

/** An answer as an iPhone gives it: its end is told, and its text only if it has come whole. */
function answering(text: Promise<string>, end: Promise<void>) {
	const answer = {
		text: () => text,
		addListener: (_: string, hear: () => void) => void end.then(hear),
	};
	return endBrokenAnswers(async () => answer as unknown as Response)("https://service.example");
}

test("whoever reads an answer hears that its line broke, and gets a whole one however late", async () => {
	jest.useFakeTimers();
	const broken = (await answering(new Promise(() => undefined), Promise.resolve())).text();
	const failure = expect(broken).rejects.toThrow("Network request failed");
	await jest.advanceTimersByTimeAsync(2000);
	await failure;

	const slow = new Promise<string>((resolve) => setTimeout(() => resolve("whole"), 60_000));
	const read = (
		await answering(
			slow,
			slow.then(() => undefined),
		)
	).text();
	await jest.advanceTimersByTimeAsync(62_000);
	expect(await read).toBe("whole");
});
