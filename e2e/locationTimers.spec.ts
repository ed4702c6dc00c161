/*
 * Browser tests for timers that start and stop as the phone reaches and leaves the places of
 * visits. Before each test, the app gets the automated mode and the location permission, reports
 * the places that it watches, and is put on the road. The tests then simulate moves, presses and
 * failures, and read the outcome from the screen, from the phone's reports or from the service's
 * records. Because the mode is set in the service, a test that changes it reloads the page
 * afterwards.
 */
import type { Page } from "@playwright/test";
import { expireToken, readReports, setNetwork, setVisibility, simulateEvent } from "./phone";
import { type Business, expect, test } from "./walk";

interface Place {
	identifier: string;
	latitude: number;
	longitude: number;
}
interface Entry {
	visitId: string | null;
	startAt: string;
	endAt: string | null;
}

const onTheRoad = { latitude: 43.4, longitude: -116.5 };
/**
 * Reports add up, so the last one is what is being watched now. No report at all counts as no
 * places.
 */
const readWatchedPlaces = async (page: Page) =>
	(await readReports<Place[]>(page, "places watched")).at(-1) ?? [];
/**
 * Asks for at least two places, because the timer test goes to a first and a second one.
 */
const expectWatchedPlaces = (page: Page) =>
	expect.poll(async () => (await readWatchedPlaces(page)).length).toBeGreaterThan(1);

test.use({ person: "dana" });

/**
 * Spreads the stored settings first, so that the update changes the mode and keeps the other
 * settings.
 */
async function setMode(business: Business, mode: "AUTOMATED" | "REMINDER") {
	const [account] = await business.control("records", { type: "Account" });
	const locationTimersSettings = { ...account.locationTimersSettings, mode };
	await business.control("update", { id: account.id, fields: { locationTimersSettings } });
}

test.beforeEach(async ({ page, business }) => {
	await setMode(business, "AUTOMATED");
	// An init script runs before the page's own code, and again on every reload. Each reload thus
	// resets the stored settings to a state without a mode, and a mode found there later must have
	// been written by the app since.
	await page.addInitScript(() => {
		localStorage.setItem("brisko:GeolocationSettings", JSON.stringify({ timerEnabled: true }));
		localStorage.setItem("phone's permission:location", "granted");
	});
	await page.goto("/");
	await expectWatchedPlaces(page);
	await simulateEvent(page, "phone moved", onTheRoad);
});

test("a visit's timer runs from arriving to leaving, with lost answers and without a network", async ({
	page,
	business,
}) => {
	const [first, second] = await readWatchedPlaces(page);
	// A place belongs to a visit if its identifier starts with the visit's id. Entries without a
	// visit, or of other visits, don't count.
	const loadTrackedEntries = async (): Promise<Entry[]> =>
		(await business.control("records", { type: "TimeSheetEntry" })).filter(
			({ visitId }: Entry) =>
				visitId && [first, second].some((place) => place?.identifier.startsWith(visitId)),
		);
	// The failure hits one request to start the first visit's timer. The timer still has to start,
	// and the count at the end shows that it left a single entry.
	await business.control("fail", { operation: "VisitStartTimer", kind: "dropAfter", times: 1 });
	await simulateEvent(page, "phone moved", first);
	await expect(page.getByText(/^A timer started for you at/)).toBeVisible();
	await simulateEvent(page, "phone moved", onTheRoad);
	await expect(page.getByText(/^Timer stopped for/)).toBeVisible();

	await setNetwork(page, false);
	// The two times enclose the visit while the network is off. If the app used the time of
	// sending, the end would fall after leftAt, since the network returns only after that.
	const arrivedAt = Date.now();
	await simulateEvent(page, "phone moved", second);
	await expect(page.getByRole("button", { name: "Complete Visit" })).toBeVisible();
	await page.waitForTimeout(1500);
	await simulateEvent(page, "phone moved", onTheRoad);
	await expect(page.getByRole("button", { name: "Complete Visit" })).toBeHidden();
	const leftAt = Date.now();
	await setNetwork(page, true);
	await expect
		.poll(async () => (await loadTrackedEntries()).filter(({ endAt }) => endAt).length)
		.toBe(2);
	// The poll counted finished entries alone. This counts the running ones too, so a start that
	// was carried out twice would show as a third entry.
	const entries = await loadTrackedEntries();
	expect(entries).toHaveLength(2);
	const secondEntry = entries.find(({ visitId }) => second?.identifier.startsWith(String(visitId)));
	expect(Date.parse(String(secondEntry?.startAt))).toBeGreaterThanOrEqual(arrivedAt);
	expect(Date.parse(String(secondEntry?.endAt))).toBeLessThanOrEqual(leftAt);
});

test("geofences are watched again once the phone's location is back on, and none after a refused session", async ({
	page,
	business,
}) => {
	const places = await readWatchedPlaces(page);
	await simulateEvent(page, "location switched off", undefined);
	expect(await readWatchedPlaces(page)).toEqual([]);
	await simulateEvent(page, "geofence check", undefined);
	await expect.poll(() => readWatchedPlaces(page)).toEqual(places);

	await business.control("fail", {
		operation: "POST /tokens/refresh",
		kind: "status",
		status: 401,
	});
	await expireToken(page);
	await page.reload();
	await expect(page.getByRole("button", { name: "Login" })).toBeVisible();
	await expect.poll(() => readReports(page, "places watched")).toContainEqual([]);
});

test("geofences are watched only once it is known whether an arrival starts a timer or reminds", async ({
	page,
	business,
}) => {
	await setMode(business, "REMINDER");
	await business.control("fail", { operation: "locationTimersSettings", kind: "delay", ms: 8000 });
	await page.reload();
	await expect(page.getByRole("button", { name: "Development menu" })).toBeVisible();
	// Half of the delay of 8000 ms has passed by now, so the mode is still unknown and nothing may
	// be watched. The places follow once the answer is there.
	await page.waitForTimeout(4000);
	expect(await readWatchedPlaces(page)).toEqual([]);
	await expectWatchedPlaces(page);
	const settings = await page.evaluate(() => localStorage.getItem("brisko:GeolocationSettings"));
	expect(settings).toContain("REMINDER");
});

test("a reminder's button starts the timer at the time of the press, however late the app gets it", async ({
	page,
	business,
}) => {
	interface Notice {
		id: string;
		title: string;
		buttons: { id: string; title: string }[];
	}
	const readDisplayedNotices = async () =>
		(await readReports<Notice[]>(page, "notices on display")).at(-1) ?? [];
	await setMode(business, "REMINDER");
	await page.reload();
	// The reload has emptied the mode, so REMINDER here means that the app has loaded it from the
	// service. Moving the phone earlier could still be handled in another mode.
	await expect
		.poll(() => page.evaluate(() => localStorage.getItem("brisko:GeolocationSettings")))
		.toContain("REMINDER");
	await expectWatchedPlaces(page);
	const [first] = await readWatchedPlaces(page);
	await setVisibility(page, "hidden");
	await simulateEvent(page, "phone moved", first);
	// toMatchObject compares the length of arrays, so this asks for exactly one notice with
	// exactly one button, whatever their ids are.
	await expect.poll(readDisplayedNotices).toMatchObject([{ buttons: [{ title: "Start timer" }] }]);

	await setNetwork(page, false);
	const [{ id } = { id: "" }] = await readDisplayedNotices();
	// Ten minutes ago. The last check looks for this exact millisecond among the start times, so
	// neither the time of delivery nor that of sending would pass.
	const pressedAt = Date.now() - 600_000;
	await simulateEvent(page, "notice pressed", { id, button: "startTimer", at: pressedAt });
	await expect
		.poll(async () => (await readDisplayedNotices()).map(({ title }) => title))
		.toContain("Open Brisko to update your timer");

	await setVisibility(page, "visible");
	await setNetwork(page, true);
	const loadStartTimes = async () =>
		(await business.control("records", { type: "TimeSheetEntry" })).map(({ startAt }: Entry) =>
			Date.parse(startAt),
		);
	await expect.poll(loadStartTimes).toContain(pressedAt);
});
