/*
 * Checks that a change made in the service reaches the open Schedule screen by itself, also when
 * the connection dropped or the app was hidden meanwhile. The steps build on each other: one event
 * is created, then renamed twice under worse conditions, while a counter follows the open sockets.
 */
import { setVisibility } from "./phone";
import { expect, test } from "./walk";

test("live data survives a lost connection and a look at another tab, and no socket is left open", async ({
	page,
	business,
}) => {
	let sockets = 0;
	// Listens before the first goto, or early sockets would be missed.
	page.on("websocket", (socket) => {
		sockets++;
		socket.on("close", () => sockets--);
	});

	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
	// The event may be created only once the service has logged the subscription; an earlier
	// change might not be pushed.
	await expect
		.poll(() => business.control("log", { operation: "ScheduleDidChange" }))
		.toHaveLength(1);
	const users = await business.control("records", { type: "User" });
	const owner = users.find(({ isAccountOwner }: { isAccountOwner: boolean }) => isAccountOwner);
	const fields = {
		title: "Storm warning",
		startAt: new Date().toISOString(),
		endAt: new Date(Date.now() + 3_600_000).toISOString(),
		allDay: false,
		assignedUserIds: [owner.id],
	};
	const { id } = await business.control("create", { type: "Event", fields });
	await expect(page.getByText("Storm warning")).toBeVisible();

	// While the connection is down, the change can't be pushed.
	await business.control("drop-sockets");
	await business.control("update", { id, fields: { title: "Storm is over" } });
	await expect(page.getByText("Storm is over")).toBeVisible();
	expect(sockets).toBe(1);

	// The app goes to the background while it tries to reconnect.
	await business.control("drop-sockets");
	await setVisibility(page, "hidden");
	await page.waitForTimeout(1500);
	expect(sockets).toBe(0);
	await business.control("update", { id, fields: { title: "Sunshine" } });
	await setVisibility(page, "visible");
	await expect(page.getByText("Sunshine")).toBeVisible();
	expect(sockets).toBe(1);
});
