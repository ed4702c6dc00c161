/*
 * Tests actions that are held back until a verification code has been accepted. Each test starts
 * such an action from the development menu, enters codes and watches for the text that tells that
 * the action went on. Wrong codes, a missing network, leaving the screen and failing requests come
 * in between.
 */
import type { Page } from "@playwright/test";
import { setNetwork } from "./phone";
import { expect, openScreen, test } from "./walk";

const codeField = (page: Page) =>
	page.getByLabel("Enter the two factor authentication verification code");
const backButton = (page: Page) => page.getByTestId("headerBackButton");

async function enterCode(page: Page, digits: string) {
	await codeField(page).fill(digits);
	await page.getByRole("button", { name: "Verify" }).click();
}

/** Starts an action that waits for the second factor, from the development menu. */
async function startAction(page: Page, actionName: string) {
	await openScreen(page, "Second Factor");
	await page.getByRole("button", { name: actionName }).click();
}

// The log and the prepared failures belong to the business, so the count of sent codes below
// relies on this reset.
test.beforeEach(({ business }) => business.control("reset"));

test("an action goes on with the right code only, and never after it was cancelled", async ({
	page,
	business,
}) => {
	const paymentContinuedText = page.getByText("The payment went on");
	await page.goto("/");
	await startAction(page, "Ask for a code");
	await enterCode(page, "111111");
	await expect(page.getByText("Incorrect code")).toBeVisible();
	await setNetwork(page, false);
	await enterCode(page, "123456");
	await page.getByRole("button", { name: "Dismiss" }).click();
	await expect(page.getByText(/Something went wrong/)).toBeHidden();
	await setNetwork(page, true);
	// Neither the wrong code nor the attempt without a network may have caused another code to be
	// sent.
	expect(await business.control("log", { operation: "SendVerificationCode" })).toHaveLength(1);

	await backButton(page).click();
	// Opened directly, so no action is waiting. The right code must not revive the payment that
	// was left before.
	await openScreen(page, "TwoFactorAuthenticationView");
	await enterCode(page, "123456");
	// The locked field shows that the code was taken, which gives the absence of the payment text
	// a meaning.
	await expect(codeField(page)).toBeEditable({ editable: false });
	await expect(paymentContinuedText).toBeHidden();

	await backButton(page).click();
	await startAction(page, "Ask for a code");
	// The empty function only satisfies the type checker. The promise runs its callback at once,
	// so the real one is in place before the route is used.
	let releaseVerification = () => {};
	const isVerificationReleased = new Promise<void>((resolve) => {
		releaseVerification = resolve;
	});
	// Holds the check until the test releases it, so the press on the back button is certain to
	// fall in between.
	await page.route(/tokens\/verify/, async (route) => {
		await isVerificationReleased;
		await route.continue();
	});
	await enterCode(page, "123456");
	// The code is still being checked.
	await backButton(page).click();
	releaseVerification();
	// Leaving during the check isn't a cancellation: the code was already submitted, so the action
	// goes on.
	await expect(paymentContinuedText).toBeVisible();
	await expect(codeField(page)).toBeHidden();
});

test("a new phone number is verified before the action goes on, and a failure shows on the screen in front", async ({
	page,
	business,
}) => {
	const phoneField = page.getByPlaceholder("Mobile phone number");
	const sendCodeButton = page.getByRole("button", { name: "Send Code" });
	await page.goto("/");
	await startAction(page, "Ask for a phone number first");
	await phoneField.fill("123");
	await sendCodeButton.click();
	await expect(page.getByText("Invalid phone number")).toBeVisible();
	await phoneField.fill("+1 208 555 0199");
	await sendCodeButton.click();
	await expect(page.getByText("ending in 0199")).toBeVisible();

	// Fails one time only, so the same steps succeed when they are repeated below.
	await business.control("fail", {
		operation: "EnableTwoFactorAuthentication",
		kind: "status",
		status: 500,
		times: 1,
	});
	await enterCode(page, "123456");
	await expect(page.getByText("Something went wrong. Please try again.")).toBeVisible();
	// After the failure the phone number is in front again, and a new code has to be requested
	// from there.
	await expect(phoneField).toBeVisible();
	await sendCodeButton.click();
	await enterCode(page, "123456");
	await expect(page.getByText("The set-up went on")).toBeVisible();
});
