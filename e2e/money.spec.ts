import type { Page } from "@playwright/test";
import { expect, test } from "./walk";

const button = (page: Page, name: string) =>
	page.getByRole("button", { name, exact: true }).filter({ visible: true });

test("a transfer goes out once, though it was pressed twice and its answer got lost", async ({
	page,
	business,
}) => {
	const transfers = async () => {
		const all = await business.tell("records", { type: "MoneyManagementTransaction" });
		return all.filter(({ amount }: { amount: number }) => amount === -250).length;
	};
	await page.goto("/");
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Money").click();
	await button(page, "move money").click();
	await page.getByRole("radio", { name: /First Idaho Bank/ }).click();
	await button(page, "Continue").click();
	await page.getByRole("radio", { name: /Standard/ }).click();
	await button(page, "Continue").click();
	await page.getByLabel("Amount").fill("250");
	await button(page, "Continue").click();
	await button(page, "Transfer funds").dblclick();

	const code = page.getByLabel("Enter the two factor authentication verification code");
	await code.fill("123456");
	const operation = "MoneyManagementInitiateOutboundTransfer";
	await business.tell("fail", { operation, kind: "dropAfter", times: 1 });
	await button(page, "Verify").click();
	await expect(page.getByText("Transfer initiated")).toBeVisible();
	expect(await transfers()).toBe(1);
	await button(page, "Done").click();
	await expect(page.getByText("$6,232.15")).toBeVisible();
});
