import { show } from "./phone";
import { expect, test } from "./walk";

test("live data outlasts a dropped line and a look at another tab, and no socket stays behind", async ({
	page,
	business,
}) => {
	let sockets = 0;
	page.on("websocket", (socket) => {
		sockets++;
		socket.on("close", () => sockets--);
	});

	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
	await expect.poll(() => business.tell("log", { operation: "ScheduleDidChange" })).toHaveLength(1);
	const users = await business.tell("records", { type: "User" });
	const owner = users.find(({ isAccountOwner }: { isAccountOwner: boolean }) => isAccountOwner);
	const fields = {
		title: "Storm warning",
		startAt: new Date().toISOString(),
		endAt: new Date(Date.now() + 3_600_000).toISOString(),
		allDay: false,
		assignedUserIds: [owner.id],
	};
	const { id } = await business.tell("create", { type: "Event", fields });
	await expect(page.getByText("Storm warning")).toBeVisible();

	// While the line is down nobody hears of the change.
	await business.tell("drop-sockets");
	await business.tell("update", { id, fields: { title: "Storm is over" } });
	await expect(page.getByText("Storm is over")).toBeVisible();
	expect(sockets).toBe(1);

	// In the middle of the next try.
	await business.tell("drop-sockets");
	await show(page, "hidden");
	await page.waitForTimeout(1500);
	expect(sockets).toBe(0);
	await business.tell("update", { id, fields: { title: "Sunshine" } });
	await show(page, "visible");
	await expect(page.getByText("Sunshine")).toBeVisible();
	expect(sockets).toBe(1);
});
