/*
 * A stress test of queued writes: it taps timers and notes while answers get lost, the network
 * goes off and on, and the page is closed and opened again. At the end, the service's records must
 * show each tap exactly once and in order. The records are filtered by the time at which the test
 * began, so earlier entries and notes don't disturb the counts.
 */
import type { Page } from "@playwright/test";
import { film, setNetwork } from "./phone";
import { expect, openScreen, test } from "./walk";

/** `ROUNDS=5 npm run e2e -- lostAnswers` taps thirty times. */
const ROUNDS = Number(process.env.ROUNDS ?? 2);

/** Lets the service do the work and loses every third of its answers to a write. */
async function loseAnswers(page: Page) {
	let writes = 0;
	await page.context().route(`${process.env.SERVICE}/api/graphql`, async (route) => {
		const isWrite = route.request().postData()?.includes('"query":"mutation');
		// Reads pass without being counted. Of the writes, 1 and 2 pass as well, and 3 goes on to
		// the lines below, as do 6 and 9.
		if (!isWrite || ++writes % 3) return route.fallback();
		// Fetching first lets the service carry out the write; the abort then hides the answer
		// from the app. With the abort alone, the write would never arrive.
		await route.fetch();
		return route.abort();
	});
}

test("answers get lost, the connection flips and the app is killed: the service has each tap once", async ({
	page,
	context,
	business,
}) => {
	test.setTimeout(60_000 + ROUNDS * 60_000);
	const since = new Date().toISOString();
	await loseAnswers(page);
	// tap and openPage read this variable on each call, so they follow when a new page takes the
	// place of a closed one.
	let phone = page;
	const tap = async (name: string) => {
		await phone.getByRole("button", { name, exact: true }).click();
		await phone.waitForTimeout(600);
	};
	const openPage = async () => {
		await phone.goto("/");
		await openScreen(phone, "Offline Writes");
		await expect(phone.getByRole("button", { name: /timer of visit 1/ })).toBeVisible();
	};
	await openPage();
	const seen = await film(phone, "[aria-label$='timer of visit 1']");

	for (let round = 0; round < ROUNDS; round++) {
		await tap("Start timer of visit 1");
		await tap("Add note to visit 1");
		await setNetwork(phone, false);
		await tap("Start timer of visit 2");
		await tap("Add note to visit 1");
		// The last visit is completed while its timer runs.
		await tap(round < ROUNDS - 1 ? "Stop timer of visit 2" : "Complete visit 2");
		await setNetwork(phone, true);
		await loseAnswers(phone);
	}
	// Visit 2 ends each time what runs on visit 1, and no answer makes the button flicker.
	expect(await seen()).toEqual([
		"Start timer of visit 1",
		...Array.from({ length: ROUNDS }, () => [
			"Stop timer of visit 1",
			"Start timer of visit 1",
		]).flat(),
	]);

	// The new page shares the storage of its context, so writes that were still waiting have to
	// survive there.
	for (let kill = 0; kill < 2; kill++) {
		await phone.close();
		phone = await context.newPage();
		await openPage();
		await phone.waitForTimeout(2000);
	}
	await expect(phone.getByText("Waiting: 0")).toBeVisible({ timeout: 30_000 + ROUNDS * 40_000 });

	const entries: { startAt: string; endAt: string | null; visitId: string }[] = (
		await business.tell("records", { type: "TimeSheetEntry" })
	).filter(({ startAt }: { startAt: string }) => startAt >= since);
	// Each round starts two timers, so two rounds make 4 entries. A repeated start would add one,
	// and a lost start would leave one out.
	expect(entries).toHaveLength(2 * ROUNDS);
	// Each timer must have ended before the next began. ISO times of the same format sort as text,
	// so comparing strings is enough.
	for (const [index, { endAt }] of entries.entries()) {
		expect(endAt).not.toBeNull();
		if (entries[index + 1])
			expect(endAt && endAt <= String(entries[index + 1]?.startAt)).toBe(true);
	}
	const notes: { createdAt: string; message: string }[] = (
		await business.tell("records", { type: "JobNote" })
	).filter(({ createdAt }: { createdAt: string }) => createdAt >= since);
	const numbers = notes.map(({ message }) => Number(message.replace("Note ", "")));
	expect(numbers).toHaveLength(2 * ROUNDS);
	// The numbers must rise by one from the first: 5, 6, 7, 8 passes, while 5, 7, 6, 8 shows a
	// wrong order.
	expect(numbers).toEqual(numbers.map((_, index) => Number(numbers[0]) + index));
	const [completed] = await business.tell("log", { operation: "DevCompleteVisit" });
	const visit = await business.tell("records", { id: completed.variables.visitId });
	// Completing the visit also ends its running timer, and both must carry the same time.
	expect(visit.completedAt).toBe(entries.at(-1)?.endAt);
});
