/*
 * Follows a client's request through completing, archiving and deleting, and through the loss of
 * the network. Most tests begin with `openTodaysRequest`, which finds a request by its assessment
 * and opens it, and then set faults or cut the connection. What the screen says is compared with
 * the service's records where a wrong screen could hide a change that was made or refused.
 */
import type { Page } from "@playwright/test";
import { BUSINESS_TIME_ZONE } from "./businessTime";
import { loseNetworkInTodaysList, setNetwork } from "./phone";
import { type Business, button, expect, openScreen, test } from "./walk";

/**
 * Looks up an assessment that is due today and not complete, opens its request and returns the
 * request's id. The data must hold such an assessment, or the destructuring below throws.
 */
async function openTodaysRequest(page: Page, business: Business) {
	const assessments = await business.control("records", { type: "Assessment" });
	// The Swedish locale writes dates as 2025-03-09, the form in which `startAt` begins, so a
	// comparison of text is enough. The day is that of the business, which near midnight can
	// differ from the day of the machine.
	const today = new Date().toLocaleDateString("sv", { timeZone: BUSINESS_TIME_ZONE });
	const { requestId } = assessments.find(
		(one: { startAt: string | null; isComplete: boolean }) =>
			one.startAt?.startsWith(today) && !one.isComplete,
	);
	await page.goto("/");
	await openScreen(page, `RequestView ${requestId}`);
	await expect(page.getByText(/^Request for /)).toBeVisible();
	return requestId as string;
}

test("a refused change doesn't show as done, and a saved one does, though its answer gets lost", async ({
	page,
	business,
}) => {
	const requestId = await openTodaysRequest(page, business);
	// Makes the next request of this operation fail with a message that carries its name, so the
	// test can tell which refusal the screen shows.
	const refuseNext = (operation: string) =>
		business.control("fail", {
			operation,
			kind: "userErrors",
			userErrors: [{ path: ["base"], message: `${operation} refused` }],
			times: 1,
		});
	// Loses one answer. The app must find out by itself that the change is done and not report a
	// failure.
	const loseNextResponse = (operation: string) =>
		business.control("fail", { operation, kind: "dropAfter", times: 1 });
	const chooseFromMenu = async (name: string) => {
		await button(page, "More").click();
		await button(page, name).click();
	};

	await refuseNext("AssessmentComplete");
	await button(page, "Complete Assessment").click();
	await expect(page.getByText("AssessmentComplete refused")).toBeVisible();
	await loseNextResponse("AssessmentComplete");
	await button(page, "Complete Assessment").click();
	await expect(button(page, "Completed")).toBeVisible();
	// The message of the earlier refusal must go once the change has succeeded.
	await expect(page.getByText("AssessmentComplete refused")).toBeHidden();

	await refuseNext("RequestArchive");
	await chooseFromMenu("Archive");
	await expect(page.getByText("RequestArchive refused")).toBeVisible();
	await loseNextResponse("RequestArchive");
	await chooseFromMenu("Archive");
	await expect(button(page, "Unarchive")).toBeVisible();

	await refuseNext("RequestDelete");
	await chooseFromMenu("Delete");
	await button(page, "Delete").click();
	await expect(page.getByText("RequestDelete refused")).toBeVisible();
	// After the refusal the record must still be there, and the user can try again from the same
	// screen.
	expect(await business.control("records", { id: requestId })).toBeTruthy();
	await chooseFromMenu("Delete");
	await button(page, "Delete").click();
	await expect(page.getByText("Request deleted")).toBeVisible();
	// Once the request is gone its screen must close as well.
	await expect(page.getByText(/^Request for /)).toBeHidden();
});

test("a request with an assessment that is still to come isn't archived without a question", async ({
	page,
	business,
}) => {
	const requestId = await openTodaysRequest(page, business);
	// Asks the service and not the screen, so that an archive sent before the answer to the
	// question would be noticed.
	const isArchived = async () => (await business.control("records", { id: requestId })).isArchived;
	// Stops at the question, which must name the assessment that stays on the schedule. The caller
	// then cancels or confirms.
	const pressArchive = async () => {
		await button(page, "More").click();
		await button(page, "Archive").click();
		await expect(page.getByText(/assessment on .+ stays on the schedule/)).toBeVisible();
	};
	await pressArchive();
	await button(page, "Cancel").click();
	await expect(page.getByText("Archive Request?")).toBeHidden();
	expect(await isArchived()).toBeFalsy();
	await pressArchive();
	// This press answers the question; the one inside `pressArchive` only raised it.
	await button(page, "Archive").click();
	await expect(button(page, "Unarchive")).toBeVisible();
	expect(await isArchived()).toBe(true);
});

test("a request stays when the assessment by which it was opened is deleted", async ({
	page,
	business,
}) => {
	const assessments: { id: string; isComplete: boolean }[] = await business.control("records", {
		type: "Assessment",
	});
	const { id } = assessments.find(({ isComplete }) => !isComplete) ?? {};
	await page.goto("/");
	await openScreen(page, `AssessmentViewLoader ${id}`);
	await button(page, /^Instructions/).click();
	await button(page, "More").click();
	await button(page, "Delete assessment").click();
	await button(page, "Delete").click();
	// The queries that held the assessment are sent again.
	await expect(page.getByText("Assessment deleted")).toBeVisible();
	// Gives the repeated queries time to come back. Without the pause the checks below could pass
	// on the old screen, before an answer without the assessment has had its effect.
	await page.waitForTimeout(1500);
	await expect(button(page, "Schedule Assessment")).toBeVisible();
	await expect(page.getByText(/^Request for /)).toBeVisible();
});

test("offline a cached request shows completely, and its actions say what they need", async ({
	page,
	business,
}) => {
	// The request is opened once with a network, so that the phone has a copy to show later.
	const requestId = await openTodaysRequest(page, business);
	await page.getByRole("tab", { name: "Search" }).click();
	await setNetwork(page, false);
	await openScreen(page, `RequestView ${requestId}`);
	await expect(page.getByText("Service details").last()).toBeVisible();
	// Completing needs the service, so the press must bring up a message instead of doing nothing.
	await button(page, "Complete Assessment").click();
	await expect(page.getByText("Network unavailable").last()).toBeVisible();
});

test.describe("from the schedule", () => {
	test.use({ person: "tom" });

	test("an assessment of today that was never opened shows without a network", async ({ page }) => {
		// Here the request itself is never opened while there is a network. Its details have to
		// come from what was loaded along with today's list.
		await loseNetworkInTodaysList(page);
		await page
			.getByRole("button", { name: /Vera Castillo/ })
			.last()
			.click();
		await expect(page.getByText("Request for Vera Castillo")).toBeVisible();
		await expect(page.getByText("Service details").last()).toBeVisible();
	});
});
