import type { Page } from "@playwright/test";
import { chooseFiles } from "./chooseFiles";
import { buttonOrTab } from "./editForms";
import type { PhotoForm } from "./photoForms";
import { expect } from "./walk";

/* The row of photos in a form, and the viewer that a tap on one opens. */

/** Instead of a file's name, the labels of these tiles for screen readers. */
export const UPLOADING = "Upload in progress";
export const FAILED = "Failed upload";

export const findTiles = (page: Page) =>
	page
		.getByRole("button", { name: /\.(jpe?g|png)$|^(Upload in progress|Failed upload)$/ })
		.filter({ visible: true });
export const readTileLabels = (page: Page): Promise<string[]> =>
	findTiles(page).evaluateAll((tiles) =>
		tiles.map((tile) => tile.getAttribute("aria-label") ?? ""),
	);

/** Attaches photos with these names. Large ones take longer to upload. */
export async function attachPhotos(
	page: Page,
	{ attachButton }: PhotoForm,
	{ names, isLarge = false }: { names: string[]; isLarge?: boolean },
) {
	const bytes = await page.evaluate(
		async ([text, size]) => {
			const canvas = new OffscreenCanvas(4 * size, 3 * size);
			// A canvas that nothing has used yet always has this context.
			const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
			pen.fillText(text, 20, 100);
			const file = await canvas.convertToBlob({ type: "image/jpeg" });
			return [...new Uint8Array(await file.arrayBuffer())];
		},
		[names.join(), isLarge ? 1000 : 100] as const,
	);
	const buffer = Buffer.from(bytes);
	await buttonOrTab(page, attachButton).click();
	await chooseFiles(
		page.getByRole("button", { name: /^Choose photos/ }).last(),
		names.map((name) => ({ name, mimeType: "image/jpeg", buffer })),
	);
}

const findViewer = (page: Page) => page.getByRole("dialog", { name: "Pictures" });

export async function drawOnPhoto(page: Page, tileIndex: number) {
	const viewer = findViewer(page);
	const annotateButton = viewer.getByRole("button", { name: "Annotate image" });
	await findTiles(page).nth(tileIndex).click();
	await annotateButton.click();
	await page.getByTestId("annotation-area").click();
	await viewer.getByRole("button", { name: "Done" }).click();
	await expect(annotateButton).toBeVisible();
	await viewer.getByRole("button", { name: "Close" }).click();
	await expect(viewer).toHaveCount(0);
}

/**
 * Removes a file: in the viewer, or through the question that a tap on an unfinished upload opens. Returns "upload" if
 * only an upload was removed: if that was of a drawing, its original is back.
 */
export async function removePhoto(
	page: Page,
	{ removeButton }: PhotoForm,
	tileIndex: number,
): Promise<"upload" | "photo"> {
	const dialog = page.getByRole("alertdialog");
	if (removeButton) {
		await buttonOrTab(page, removeButton).click();
		await dialog.getByRole("button", { name: "Remove" }).click();
		return "photo";
	}
	const viewer = findViewer(page);
	const removeUploadButton = dialog
		.getByRole("button", { name: /^(Stop|Remove)/ })
		.or(page.getByRole("button", { name: "Remove image", exact: true }));
	const labelsBefore = await readTileLabels(page);
	await findTiles(page).nth(tileIndex).click();
	const hasReacted = async () => {
		if ((await viewer.count()) || (await removeUploadButton.count())) return true;
		// Some forms remove a failed upload at the tap.
		return (await readTileLabels(page)).join() !== labelsBefore.join();
	};
	await expect.poll(hasReacted).toBe(true);
	if (await removeUploadButton.count()) {
		await removeUploadButton.click();
		return "upload";
	}
	if (!(await viewer.count())) return "upload";
	await viewer.getByRole("button", { name: "Delete" }).click();
	await dialog.getByRole("button", { name: "Delete" }).click();
	await expect(dialog).toHaveCount(0);
	if (await viewer.count()) await viewer.getByRole("button", { name: "Close" }).click();
	await expect(viewer).toHaveCount(0);
	return "photo";
}
