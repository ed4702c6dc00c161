import type { Page } from "@playwright/test";
import { reported, send, setNetwork, show, spendToken } from "./phone";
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
const watched = async (page: Page) =>
	(await reported<Place[]>(page, "places watched")).at(-1) ?? [];
const untilWatched = (page: Page) =>
	expect.poll(async () => (await watched(page)).length).toBeGreaterThan(1);

test.use({ person: "dana" });

async function setMode(business: Business, mode: "AUTOMATED" | "REMINDER") {
	const [account] = await business.tell("records", { type: "Account" });
	const locationTimersSettings = { ...account.locationTimersSettings, mode };
	await business.tell("update", { id: account.id, fields: { locationTimersSettings } });
}

test.beforeEach(async ({ page, business }) => {
	await setMode(business, "AUTOMATED");
	await page.addInitScript(() => {
		localStorage.setItem("brisko:GeolocationSettings", JSON.stringify({ timerEnabled: true }));
		localStorage.setItem("phone's permission:location", "granted");
	});
	await page.goto("/");
	await untilWatched(page);
	await send(page, "phone moved", onTheRoad);
});

test("a visit's timer runs from arriving to leaving, with lost answers and without a network", async ({
	page,
	business,
}) => {
	const [first, second] = await watched(page);
	const tracked = async (): Promise<Entry[]> =>
		(await business.tell("records", { type: "TimeSheetEntry" })).filter(
			({ visitId }: Entry) =>
				visitId && [first, second].some((place) => place?.identifier.startsWith(visitId)),
		);
	await business.tell("fail", { operation: "VisitStartTimer", kind: "dropAfter", times: 1 });
	await send(page, "phone moved", first);
	await expect(page.getByText(/^A timer started for you at/)).toBeVisible();
	await send(page, "phone moved", onTheRoad);
	await expect(page.getByText(/^Timer stopped for/)).toBeVisible();

	await setNetwork(page, false);
	const arrivedAt = Date.now();
	await send(page, "phone moved", second);
	await expect(page.getByRole("button", { name: "Complete Visit" })).toBeVisible();
	await page.waitForTimeout(1500);
	await send(page, "phone moved", onTheRoad);
	await expect(page.getByRole("button", { name: "Complete Visit" })).toBeHidden();
	const leftAt = Date.now();
	await setNetwork(page, true);
	await expect.poll(async () => (await tracked()).filter(({ endAt }) => endAt).length).toBe(2);
	const entries = await tracked();
	expect(entries).toHaveLength(2);
	const late = entries.find(({ visitId }) => second?.identifier.startsWith(String(visitId)));
	expect(Date.parse(String(late?.startAt))).toBeGreaterThanOrEqual(arrivedAt);
	expect(Date.parse(String(late?.endAt))).toBeLessThanOrEqual(leftAt);
});

test("geofences are watched again once the phone's location is back on, and none after a refused session", async ({
	page,
	business,
}) => {
	const places = await watched(page);
	await send(page, "location switched off", undefined);
	expect(await watched(page)).toEqual([]);
	await send(page, "geofence check", undefined);
	await expect.poll(() => watched(page)).toEqual(places);

	await business.tell("fail", { operation: "POST /tokens/refresh", kind: "status", status: 401 });
	await spendToken(page);
	await page.reload();
	await expect(page.getByRole("button", { name: "Login" })).toBeVisible();
	await expect.poll(() => reported(page, "places watched")).toContainEqual([]);
});

test("geofences are watched only once it is known whether an arrival starts a timer or reminds", async ({
	page,
	business,
}) => {
	await setMode(business, "REMINDER");
	await business.tell("fail", { operation: "locationTimersSettings", kind: "delay", ms: 8000 });
	await page.reload();
	await expect(page.getByRole("button", { name: "Development menu" })).toBeVisible();
	await page.waitForTimeout(4000);
	expect(await watched(page)).toEqual([]);
	await untilWatched(page);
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
	const displayed = async () => (await reported<Notice[]>(page, "notices on display")).at(-1) ?? [];
	await setMode(business, "REMINDER");
	await page.reload();
	await expect
		.poll(() => page.evaluate(() => localStorage.getItem("brisko:GeolocationSettings")))
		.toContain("REMINDER");
	await untilWatched(page);
	const [first] = await watched(page);
	await show(page, "hidden");
	await send(page, "phone moved", first);
	await expect.poll(displayed).toMatchObject([{ buttons: [{ title: "Start timer" }] }]);

	await setNetwork(page, false);
	const [{ id } = { id: "" }] = await displayed();
	const at = Date.now() - 600_000;
	await send(page, "notice pressed", { id, button: "startTimer", at });
	await expect
		.poll(async () => (await displayed()).map(({ title }) => title))
		.toContain("Open Brisko to update your timer");

	await show(page, "visible");
	await setNetwork(page, true);
	const startedAt = async () =>
		(await business.tell("records", { type: "TimeSheetEntry" })).map(({ startAt }: Entry) =>
			Date.parse(startAt),
		);
	await expect.poll(startedAt).toContain(at);
});
