import { prepareAnswer } from "./phone";
import { button, expect, openScreen, test } from "./walk";

test("a failed call or recording says so, and can be retried", async ({ page, business }) => {
	await page.goto("/");
	await prepareAnswer(page, "does the call's line hold while it is set up?", false);
	await button(page, "Brisko AI").click();
	await expect(page.getByText("Voice is currently unavailable.")).toBeVisible();
	await page.getByTestId("voice-toggle-button").click();
	await expect(page.getByText("Tap to type")).toBeVisible();
	await page.getByTestId("close-button").click();

	// It is loaded a second time by itself.
	for (const _ of [1, 2]) await prepareAnswer(page, "does the recording load?", false);
	const [call] = await business.control("records", { type: "AiReceptionistSession" });
	await openScreen(page, `ReceptionistConversation ${call.id}`);
	await expect(page.getByText(/^The recording can't be played/)).toBeVisible();
	await button(page, "Play recording").click();
	await expect(page.getByText(/^The recording can't be played/)).toBeHidden();
	await expect(button(page, "Pause recording")).toBeVisible();
});

test("a camera whose picture doesn't start says so, and opens at the next try", async ({
	page,
	business,
}) => {
	const [client] = await business.control("records", { type: "Client" });
	await page.goto("/");
	await openScreen(page, `ClientView ${client.id}`);
	await page.getByRole("tab", { name: "Notes" }).filter({ visible: true }).last().click();
	await button(page, "Add Note").click();
	const openCamera = async () => {
		await button(page, "Attach files").click();
		await button(page, "Take a photo").click();
	};
	await prepareAnswer(page, "does the camera's picture start?", false);
	await openCamera();
	await expect(page.getByText("The camera can't be opened.")).toBeVisible();
	await button(page, "Brisko Cam Exit").click();

	await openCamera();
	await button(page, "Take photo").click();
	await button(page, "Done").click();
	await expect(button(page, /^photo_/)).toBeVisible();
});
