/*
 * Checks quotes against a service that refuses, loses or delays its answers. Each test asks for a
 * fault through `business.control`, acts in the app as a user would, and then compares the screen
 * with the record that the service holds. The faults must be set before the press that they are
 * meant for, since they apply to requests still to come.
 */
import { idOf } from "../service/core/records";
import { drawSignature, setNetwork } from "./phone";
import { button, expect, openScreen, test } from "./walk";

const awaitingQuoteId = idOf("Quote", 42);
const signedQuoteId = idOf("Quote", 44);

test("a quote becomes a job only once it is approved, even on a bad connection", async ({
	page,
	business,
}) => {
	// Each fault is good for one approval only, so the next attempt isn't met by an old one. The
	// details are spread last and add what a kind needs, such as the list of user errors.
	const failApproval = (kind: string, faultDetails: object = {}) =>
		business.control("fail", { operation: "QuoteApprove", kind, times: 1, ...faultDetails });
	await page.goto("/");
	await openScreen(page, `QuoteView ${awaitingQuoteId}`);

	const userErrors = [{ path: ["quote"], message: "This quote has expired" }];
	await failApproval("userErrors", { userErrors });
	await button(page, /Approve.*Schedule/).click();
	await button(page, "Skip").click();
	await expect(page.getByText("This quote has expired")).toBeVisible();
	// A refused approval must leave the quote in its old status and not lead on to the job.
	await expect(page.getByText("Awaiting Response")).toBeVisible();

	// This time the answer gets lost, not refused, and the user must still arrive at the new job.
	await failApproval("dropAfter");
	await button(page, /Approve.*Schedule/).click();
	await expect(button(page, "Skip")).toBeVisible();
	await drawSignature(page);
	await button(page, "Confirm").click();
	await expect(page.getByRole("heading", { name: "New job" })).toBeVisible();

	// Going back shows the quote again, which must now offer scheduling and have no signature pad
	// left open.
	await page.goBack();
	await expect(button(page, "Schedule Job")).toBeVisible();
	await expect(page.getByText("Sign here")).toHaveCount(0);
	// The screen could be ahead of the service, so the stored quote is asked for its status and
	// signature.
	const quote = await business.control("records", { id: awaitingQuoteId });
	expect(quote.quoteStatus).toBe("APPROVED");
	expect(quote.signature).toBeTruthy();
});

test("a signed quote keeps its reviews on a slow connection, and shows completely offline", async ({
	page,
	business,
}) => {
	await business.control("set", { flags: { advanced_quote_customization_mobile: "wip" } });
	await page.goto("/");
	await openScreen(page, `QuoteView ${signedQuoteId}`);
	// The reviews take 1.5 seconds to come, which gives the steps below a chance to save before
	// they are there.
	await business.control("fail", { operation: "ReviewsContent", kind: "delay", ms: 1500 });
	await button(page, "Reviews").click();
	await expect(page.getByText("Manage reviews")).toBeVisible();
	await button(page, "Save").click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Confirm" }).click();
	await expect(page.getByText("Manage reviews")).toHaveCount(0);
	const { sections, signature } = await business.control("records", { id: signedQuoteId });
	// Both reviews are still in the saved quote, while the change has cleared the signature.
	expect(sections.reviews.reviewIds).toHaveLength(2);
	expect(signature).toBeNull();

	// Leaves the quote before the network goes, so that it has to be opened anew from what the
	// phone has kept.
	await page.getByRole("tab", { name: "Search" }).click();
	await setNetwork(page, false);
	await openScreen(page, `QuoteView ${signedQuoteId}`);
	// Screens opened earlier can stay in the page unseen, so only visible text counts.
	await expect(page.getByText("Harriet B.").filter({ visible: true })).toBeVisible();
	await expect(page.getByText("$4,650.75").filter({ visible: true })).toBeVisible();
});
