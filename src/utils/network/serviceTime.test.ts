const HOUR = 3_600_000;
const eight = Date.parse("2026-06-05T14:00:00Z");

/** Restarts the app, keeping only the stored clock correction. */
function startApp() {
	const kept = require("../storage").storage.readObject("clockCorrection");
	jest.resetModules();
	if (kept) require("../storage").storage.write("clockCorrection", kept);
	const { updateServiceTime, correctedNow, serviceNow }: typeof import("./serviceTime") =
		require("./serviceTime");
	return { updateServiceTime, correctedNow, serviceNow };
}
const answerAt = (time: number, askedAt = Date.now()) =>
	[new Response("", { headers: { date: new Date(time).toUTCString() } }), askedAt] as const;

beforeEach(() => jest.useFakeTimers());

test("a phone two hours ahead records the right times, also after a start offline, until its clock is corrected", () => {
	jest.setSystemTime(eight + 2 * HOUR);
	const online = startApp();
	online.updateServiceTime(...answerAt(eight));
	expect(+online.correctedNow()).toBe(eight);
	expect(require("../format").timeSince(eight - 5 * 60_000)).toBe("5 minutes ago");

	const offline = startApp();
	jest.advanceTimersByTime(HOUR);
	expect(+offline.correctedNow()).toBe(eight + HOUR);
	jest.setSystemTime(eight + HOUR);
	expect(+offline.correctedNow()).toBe(eight + HOUR);
	expect(+startApp().correctedNow()).toBe(eight + HOUR);
});

test("a clock that is a minute off isn't corrected, so that no start can precede the last end", () => {
	jest.setSystemTime(eight);
	const { updateServiceTime, correctedNow } = startApp();
	for (const seconds of [60, -1, 0, 1]) {
		updateServiceTime(...answerAt(eight + seconds * 1000));
		expect(+correctedNow()).toBe(eight);
	}
});

test("answers dated in whole seconds don't make the service's time jump; a real difference does", () => {
	jest.setSystemTime(eight + 900);
	const { updateServiceTime, serviceNow } = startApp();
	updateServiceTime(...answerAt(eight + 900));
	const begun = +serviceNow();
	for (const passed of [50, 200, 950, 1800]) {
		jest.setSystemTime(eight + 900 + passed);
		updateServiceTime(...answerAt(eight + 900 + passed));
		expect(+serviceNow() - begun).toBe(passed);
	}
	updateServiceTime(...answerAt(eight + 60_000));
	expect(+serviceNow()).toBe(eight + 60_000);
});

test("an answer that a locked phone reads hours later doesn't set the time", () => {
	jest.setSystemTime(eight);
	const { updateServiceTime, correctedNow, serviceNow } = startApp();
	const answer = answerAt(eight);
	jest.setSystemTime(eight + 6 * HOUR);
	updateServiceTime(...answer);
	expect([+correctedNow(), +serviceNow()]).toEqual([eight + 6 * HOUR, eight + 6 * HOUR]);
});
