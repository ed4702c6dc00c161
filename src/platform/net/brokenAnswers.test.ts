import { endBrokenAnswers } from "./brokenAnswers";

/** A response as on an iPhone: its end is always reported, its text only if it arrived completely. */
function answering(text: Promise<string>, end: Promise<void>) {
	const answer = {
		text: () => text,
		addListener: (_: string, hear: () => void) => void end.then(hear),
	};
	return endBrokenAnswers(async () => answer as unknown as Response)("https://service.example");
}

test("reading a response rejects if its connection broke, and a complete response is read however late", async () => {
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
