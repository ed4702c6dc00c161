import type { Page } from "@playwright/test";
import { setNetwork, simulateEvent } from "./phone";
import { type Business, expect, test } from "./walk";

const invitationCodeOf = (business: Business) =>
	`sms-nina+${/\+(.+)@/.exec(business.email("nina"))?.[1]}`;

/** What the phone's native module sends the app after an invitation's link was followed. */
const receiveInvitation = (page: Page, deep_link_sub2: string) =>
	simulateEvent(page, "deferred link", {
		action: "JoinTeam",
		values: { deep_link_sub1: "sms", deep_link_sub2 },
	});

/** The lifetime of the new member's tokens. The app renews them whenever they are refused. */
const TOKEN_LIFETIME_SECONDS = 3;

const signUpButton = (page: Page) => page.getByText("Sign Up Free");
const continueButton = (page: Page) => page.getByRole("button", { name: "Continue" });
const skipButton = (page: Page) => page.getByRole("button", { name: "Not right now" });
const passwordField = (page: Page) => page.getByPlaceholder("Password");

// An earlier run may have used the invitation, if the service is still running.
test.beforeEach(({ business }) => business.control("reset"));

test.describe("an invited worker", () => {
	test.use({ person: null });

	test("joins although the answer gets lost, is asked everything once, and never sees the form again", async ({
		page,
		business,
	}) => {
		await page.goto("/");
		await expect(signUpButton(page)).toBeVisible();
		await receiveInvitation(page, invitationCodeOf(business));
		await expect(
			page.getByText("you've been added to the Greenfield Lawn & Garden team"),
		).toBeVisible();
		await page.getByPlaceholder("Name", { exact: true }).fill("Nina D.");
		await passwordField(page).fill("nina-pass");

		await business.control("set", { tokenLife: TOKEN_LIFETIME_SECONDS });
		await business.control("fail", { operation: "AcceptInvitation", kind: "dropAfter", times: 1 });
		await continueButton(page).click();

		await expect(page.getByText("Stay up to date on your")).toBeVisible();
		await skipButton(page).dblclick();
		await expect(page.getByText("Navigate through your day with ease")).toBeVisible();
		await page.waitForTimeout(500);
		await skipButton(page).click();
		await expect(page.getByText("Capture job details on-site")).toBeVisible();
		await page.waitForTimeout(500);
		await skipButton(page).click();
		await expect(page.getByText("You're all set, Nina D.!")).toBeVisible();
		expect(await business.control("log", { operation: "AcceptInvitation" })).toHaveLength(1);

		// Each prompt replaces the one before, so Back leads to none of them.
		expect(await page.evaluate(() => history.length)).toBeLessThanOrEqual(2);
		await page.getByRole("button", { name: "Get Started" }).click();
		await expect(page.getByRole("tab").first()).toBeVisible();

		// When she is signed out later, the invitation is no longer used.
		await business.control("fail", {
			operation: "POST /tokens/refresh",
			kind: "status",
			status: 401,
		});
		await expect(async () => {
			// Back online, the app fetches the user, and renews an expired token first.
			await setNetwork(page, false);
			await setNetwork(page, true);
			await expect(signUpButton(page)).toBeVisible({ timeout: 1000 });
		}).toPass();
	});

	test("with a used invitation logs in, and an unknown one leads back to the landing", async ({
		page,
		business,
	}) => {
		await page.goto("/");
		await expect(signUpButton(page)).toBeVisible();
		await receiveInvitation(page, invitationCodeOf(business).replace("nina", "nobody"));
		await expect(page.getByText("Don't have an invitation?")).toBeVisible();
		await expect(passwordField(page)).toBeHidden();
		await page.waitForTimeout(350);
		await page.getByRole("button", { name: "Back" }).click();
		await expect(signUpButton(page)).toBeVisible();

		const [nina] = (await business.control("records", { type: "User" })).filter(
			({ status }: { status: string }) => status === "INVITED",
		);
		await business.control("update", { id: nina.id, fields: { status: "ACTIVATED" } });
		await receiveInvitation(page, invitationCodeOf(business));
		await expect(page.getByText("This invite has already been accepted.")).toBeVisible();
		await page.waitForTimeout(350);
		await page.getByRole("button", { name: "Back" }).click();
		await expect(signUpButton(page)).toBeVisible();
	});
});

test("an invitation signs another user out, but not before hours that wait were offered to be sent", async ({
	page,
	business,
}) => {
	const countTimeEntries = async () =>
		(await business.control("records", { type: "TimeSheetEntry" })).length;
	const entryCountBefore = await countTimeEntries();
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
	await setNetwork(page, true, "ClockIn");
	await page.getByRole("button", { name: "Clock In" }).filter({ visible: true }).click();
	await expect(page.getByText("Not sent yet")).toBeVisible();
	await receiveInvitation(page, invitationCodeOf(business));
	await expect(page.getByText(/is sent first:\nClock In, /)).toBeVisible();
	await page.getByRole("button", { name: "Cancel" }).click();
	await expect(page.getByRole("tab").first()).toBeVisible();

	await setNetwork(page, true);
	await expect.poll(countTimeEntries, { timeout: 40_000 }).toBe(entryCountBefore + 1);
	await expect(page.getByText("Not sent yet")).toBeHidden();
	await receiveInvitation(page, invitationCodeOf(business));
	await expect(page.getByText("You’ve been logged out of your other account")).toBeVisible();
	await expect(passwordField(page)).toBeVisible();
});
