/*
 * Attaches two photos to a client's note and checks that their pictures are upright, first in the
 * form's tiles and then at the addresses that the service gives. `createUprightPhoto` draws a
 * sideways JPEG in the browser and adds the metadata in Node. `inspectPicture` reduces a picture
 * to its proportions and two colours, so that pictures of different sizes can be compared with one
 * expected result.
 */
import type { Page } from "@playwright/test";
import { chooseFiles } from "./chooseFiles";
import { buttonOrTab } from "./editForms";
import { expect, openScreen, test } from "./walk";

/** A photo taken upright, as cameras store it: the picture is rotated, and the file's metadata says so. */
async function createUprightPhoto(page: Page, width: number, height: number): Promise<Buffer> {
	const bytes = await page.evaluate(
		async ([width, height]) => {
			// The sides are swapped: a photo of 200 x 300 gets a canvas 300 wide and 200 high. Its
			// left 150 columns are blue and are at the top once it is shown upright.
			const canvas = new OffscreenCanvas(height, width);
			const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
			// Before the rotation, the sky is on the left.
			pen.fillStyle = "rgb(0, 0, 255)";
			pen.fillRect(0, 0, height / 2, width);
			pen.fillStyle = "rgb(0, 255, 0)";
			pen.fillRect(height / 2, 0, height / 2, width);
			const file = await canvas.convertToBlob({ type: "image/jpeg" });
			return [...new Uint8Array(await file.arrayBuffer())];
		},
		[width, height] as const,
	);
	const exifData = [
		...Buffer.from("Exif\0\0II*\0"),
		...[8, 0, 0, 0, 1, 0, 0x12, 1, 3, 0, 1, 0, 0, 0, 6, 0, 0, 0, 0, 0, 0, 0],
	];
	// The length counts its own two bytes: 10 + 22 bytes of data give 34. Its high byte is fixed
	// at 0, so the sum must stay below 256. The canvas file's first two bytes are cut, because the
	// start marker is already written here.
	return Buffer.from([
		0xff,
		0xd8,
		0xff,
		0xe1,
		0,
		exifData.length + 2,
		...exifData,
		...bytes.slice(2),
	]);
}

/** The picture's size, and its colours at the top and the bottom. */
const inspectPicture = (page: Page, address: string) =>
	page.evaluate(async (src) => {
		const picture = new Image();
		// A blob's address belongs to the page, so the canvas stays readable even if the picture
		// comes from another origin.
		picture.src = URL.createObjectURL(await (await fetch(src)).blob());
		await picture.decode();
		const { naturalWidth: width, naturalHeight: height } = picture;
		const canvas = new OffscreenCanvas(width, height);
		const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
		pen.drawImage(picture, 0, 0);
		const colorAt = (y: number) => {
			// Compression shifts colours a little, so green and blue are compared with each other,
			// not with exact values.
			const [, green = 0, blue = 0] = pen.getImageData(width / 2, y, 1, 1).data;
			return blue > green ? "sky" : "lawn";
		};
		// Upright, 300 / 200 gives "1.5". Sideways, 200 / 300 would give "0.7".
		return [(height / width).toFixed(1), colorAt(height * 0.1), colorAt(height * 0.9)];
	}, address);

test("photos taken upright are upright on the screen and at the service, also two with one name", async ({
	page,
	business,
}) => {
	await page.goto("/");
	const clients = await business.control("records", { type: "Client" });
	const { id } = clients.find(({ lastName }: { lastName: string }) => lastName === "Bloom");
	await openScreen(page, `ClientView ${id}`);
	await buttonOrTab(page, "Notes").click();
	await buttonOrTab(page, "Add Note").click();
	await page.getByRole("textbox", { name: "Write a note to your team" }).fill("Upright");
	await buttonOrTab(page, "Attach files").click();
	const slowUpload = { operation: "GetInternalUploadAuthorization", kind: "delay", ms: 3000 };
	await business.control("fail", slowUpload);
	const photo = { name: "IMG_0001.jpg", mimeType: "image/jpeg" };
	await chooseFiles(buttonOrTab(page, /^Choose photos/), [
		{ ...photo, buffer: await createUprightPhoto(page, 2400, 3600) },
		{ ...photo, buffer: await createUprightPhoto(page, 200, 300) },
	]);
	const expectedPicture = ["1.5", "sky", "lawn"];
	const tiles = page.getByRole("button", { name: photo.name, exact: true });
	await expect(tiles).toHaveCount(2);
	for (const tile of await tiles.all()) {
		const pictureAddress = await tile.locator("img").first().getAttribute("src");
		expect(await inspectPicture(page, pictureAddress ?? "")).toEqual(expectedPicture);
	}
	await buttonOrTab(page, "Save").click();
	const loadStoredFiles = async () => {
		const notes = await business.control("records", { type: "ClientNote" });
		return notes.find(({ message }: { message: string }) => message === "Upright")?.fileAttachments;
	};
	await expect.poll(loadStoredFiles).toHaveLength(2);
	const urls: string[] = (await loadStoredFiles()).map(({ url }: { url: string }) => url);
	// Two addresses show that the second file hasn't replaced the first one of the same name.
	expect(new Set(urls).size).toBe(2);
	for (const url of urls) expect(await inspectPicture(page, url)).toEqual(expectedPicture);
});
