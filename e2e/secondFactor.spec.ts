import type { Page } from "@playwright/test";
import { setNetwork } from "./phone";
import { expect, openScreen, test } from "./walk";

const code = (page: Page) =>
	page.getByLabel("Enter the two factor authentication verification code");
const back = (page: Page) => page.getByTestId("headerBackButton");

async function enter(page: Page, digits: string) {
	await code(page).fill(digits);
	await page.getByRole("button", { name: "Verify" }).click();
}

/** Starts an action that waits for the second factor, from the development menu. */
async function begin(page: Page, what: string) {
	await openScreen(page, "Second Factor");
	await page.getByRole("button", { name: what }).click();
}

test.beforeEach(({ business }) => business.tell("reset"));

test("an action goes on with the right code only, and never after it was cancelled", async ({
	page,
	business,
}) => {
	const wentOn = page.getByText("The payment went on");
	await page.goto("/");
	await begin(page, "Ask for a code");
	await enter(page, "111111");
	await expect(page.getByText("Incorrect code")).toBeVisible();
	await setNetwork(page, false);
	await enter(page, "123456");
	await page.getByRole("button", { name: "Dismiss" }).click();
	await expect(page.getByText(/Something went wrong/)).toBeHidden();
	await setNetwork(page, true);
	expect(await business.tell("log", { operation: "SendVerificationCode" })).toHaveLength(1);

	await back(page).click();
	await openScreen(page, "TwoFactorAuthenticationView");
	await enter(page, "123456");
	await expect(code(page)).toBeEditable({ editable: false });
	await expect(wentOn).toBeHidden();

	await back(page).click();
	await begin(page, "Ask for a code");
	let answer = () => {};
	const pressed = new Promise<void>((resolve) => {
		answer = resolve;
	});
	await page.route(/tokens\/verify/, async (route) => {
		await pressed;
		await route.continue();
	});
	await enter(page, "123456");
	// The code is still being checked.
	await back(page).click();
	answer();
	await expect(wentOn).toBeVisible();
	await expect(code(page)).toBeHidden();
});

test("a new phone number is verified before the action goes on, and a failure shows on the screen in front", async ({
	page,
	business,
}) => {
	const phone = page.getByPlaceholder("Mobile phone number");
	const send = page.getByRole("button", { name: "Send Code" });
	await page.goto("/");
	await begin(page, "Ask for a phone number first");
	await phone.fill("123");
	await send.click();
	await expect(page.getByText("Invalid phone number")).toBeVisible();
	await phone.fill("+1 208 555 0199");
	await send.click();
	await expect(page.getByText("ending in 0199")).toBeVisible();

	await business.tell("fail", {
		operation: "EnableTwoFactorAuthentication",
		kind: "status",
		status: 500,
		times: 1,
	});
	await enter(page, "123456");
	await expect(page.getByText("Something went wrong. Please try again.")).toBeVisible();
	await expect(phone).toBeVisible();
	await send.click();
	await enter(page, "123456");
	await expect(page.getByText("The set-up went on")).toBeVisible();
});
