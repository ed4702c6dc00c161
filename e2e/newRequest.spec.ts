/*
 * Fills in a whole request on screen, from the client to the assessment, and then reads the
 * business's records to see what the service has stored. The photo, the three line items and the
 * chosen team each leave something to check there. The records are read only once the saved
 * request's title is visible, because before that the save may still be under way.
 */
import { chooseFiles, createPhoto } from "./chooseFiles";
import { button, enterDateOrTime, expect, openScreen, test } from "./walk";

test("a caller's request is created once, with an assessment on Thursday at nine", async ({
	page,
	business,
}) => {
	const loadRecords = (type: string) => business.control("records", { type });
	const requestCountBefore = (await loadRecords("Request")).length;
	await page.goto("/");
	await openScreen(page, "RequestCreate");
	await button(page, "Client").click();
	await page.getByText("Hassan Yusuf").click();
	await page.getByLabel("Request title").fill("Pond in the back yard");
	await page.getByLabel("What can we do for you?").fill("Dig it before summer");
	const photo = await createPhoto(page, "Yard.jpg");
	await button(page, "Attach files").click();
	await chooseFiles(page.getByRole("button", { name: "Choose photos" }).last(), photo);
	await expect(page.getByText("1/5")).toBeVisible();

	await button(page, "Line items").click();
	for (const product of ["Lawn mowing", "Core aeration", "Black mulch"])
		await page.getByText(product, { exact: true }).filter({ visible: true }).click();
	await button(page, "Add to Request").click();

	await button(page, /^Schedule/).click();
	await enterDateOrTime(page, "Date", "2027-01-07");
	await enterDateOrTime(page, "Time", "09:00");
	await button(page, /^Team/).click();
	await page.getByText("Dana Whitehorse").click();
	await page.getByText("Ben Achterberg").click();
	await button(page, "Save Team").click();
	await button(page, "Save Assessment").click();

	// Set just before saving, so that one RequestCreate call meets the fault. However the app
	// recovers, the number of requests may grow by only one.
	await business.control("fail", { operation: "RequestCreate", kind: "dropAfter", times: 1 });
	await button(page, "Save Request").click();
	await expect(page.getByText("Request for Hassan Yusuf")).toBeVisible();

	const requests = await loadRecords("Request");
	expect(requests).toHaveLength(requestCountBefore + 1);
	// The new request is taken to be the last record, and its id ties the line items and the
	// assessment to it.
	const { id: requestId, requestDetails } = requests.at(-1);
	const [workItem, photosItem] = requestDetails.form.sections[0].items;
	expect([workItem.answer, photosItem.attachments.totalCount]).toEqual(["Dig it before summer", 1]);
	const lines = await loadRecords("RequestLineItem");
	expect(lines.filter((line: { requestId: string }) => line.requestId === requestId)).toHaveLength(
		3,
	);
	const assessment = (await loadRecords("Assessment")).at(-1);
	// Nine in the morning, seven hours behind UTC, is 16:00 UTC.
	expect(assessment).toMatchObject({ requestId, startAt: "2027-01-07T16:00:00.000Z" });
	// The one who has planned it, and the two who were chosen.
	expect(assessment.assignedUserIds).toHaveLength(3);
});
