import type { Locator, Page } from "@playwright/test";

interface File {
	name: string;
	mimeType: string;
	buffer: Buffer;
}

/** Presses the button that opens the phone's own choice of files, and chooses these. */
export async function chooseFiles(chooseButton: Locator, files: File | File[]) {
	const chooserPromise = chooseButton.page().waitForEvent("filechooser");
	await chooseButton.click();
	const chooser = await chooserPromise;
	await chooser.setFiles(files);
}

/** A photo: it shows the page as it is now. */
export const createPhoto = async (page: Page, name: string): Promise<File> => ({
	name,
	mimeType: "image/jpeg",
	buffer: await page.screenshot({ type: "jpeg" }),
});
