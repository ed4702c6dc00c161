import type { Locator } from "@playwright/test";
import { button, expect, test } from "./walk";

const CPU_SLOWDOWN = 6;

test("a double tap presses nothing on the screen that it opens, also on a slow phone, and the next press counts", async ({
	page,
	business,
}) => {
	const devTools = await page.context().newCDPSession(page);
	/** Doesn't wait for the app to react, just like a finger. */
	const tap = async (element: Locator, ...pauses: number[]) => {
		await element.click({ trial: true });
		const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {};
		const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
		const touches = [];
		for (const pause of [0, ...pauses]) {
			await new Promise((resolve) => setTimeout(resolve, pause));
			touches.push(devTools.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints }));
			touches.push(
				devTools.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] }),
			);
		}
		await Promise.all(touches);
	};
	const countSaves = async () =>
		(await business.control("log", { operation: "TaskCreate" })).length;

	await page.goto("/");
	await button(page, /quick create menu/).click({ trial: true });
	await devTools.send("Emulation.setCPUThrottlingRate", { rate: CPU_SLOWDOWN });
	await tap(button(page, /quick create menu/), 150);
	await button(page, "Create Task").click();
	await page.getByRole("textbox", { name: "Title" }).fill("Sharpen the blades");
	await tap(button(page, /^Team/), 150);
	// Only its maker, with whom a task starts.
	await expect(page.getByText("1 selected")).toBeVisible();

	// "Save" is now where "Save Team" was.
	await tap(button(page, "Save Team"), 150);
	await expect(button(page, "Save")).toBeVisible();
	await page.waitForTimeout(1500);
	expect(await countSaves()).toBe(0);
	await tap(button(page, /^Team/));
	await devTools.send("Emulation.setCPUThrottlingRate", { rate: 1 });
	await tap(button(page, "Save Team"), 320);
	await expect.poll(countSaves).toBe(1);
});
