import { FAILED, UPLOADING } from "./photoTiles";
import { expect } from "./walk";

/** A photo that a form must hold. */
export interface ExpectedPhoto {
	/** The file's name, or `DRAWING`. */
	name: string;
	/** The photo that was drawn on. It is back if the drawing can't be uploaded. */
	original?: ExpectedPhoto;
}

/** In place of the names of all drawings, which the app makes from the time. */
export const DRAWING = "a drawing";
const DRAWING_FILE = /^photo_\d+\.\w+$/;
export const withoutDrawingNames = (names: string[] | undefined) =>
	names?.map((name) => (DRAWING_FILE.test(name) ? DRAWING : name));

const namesOf = (photos: ExpectedPhoto[]) => photos.map(({ name }) => name);

/** Whether a tile has the photo's name: it has none while the photo is uploading, or if that has failed. */
export const isUploaded = (label: string | undefined, { name }: ExpectedPhoto): boolean =>
	name === DRAWING ? DRAWING_FILE.test(label ?? "") : label === name;
const mayBe = (label: string | undefined, photo: ExpectedPhoto): boolean =>
	label === FAILED || label === UPLOADING || isUploaded(label, photo);

/** Checks that the tiles show exactly these photos. */
export function expectTiles(labels: string[], photos: ExpectedPhoto[]): void {
	expect(labels, `shows ${namesOf(photos)}`).toHaveLength(photos.length);
	for (const [index, photo] of photos.entries())
		expect(mayBe(labels[index], photo), `${labels[index]} for ${photo.name}`).toBe(true);
}

/** The photo or, if the drawing on it is gone, its original; undefined if the tile shows neither. */
function findShownVersion(label: string | undefined, photo: ExpectedPhoto) {
	for (let version: ExpectedPhoto | undefined = photo; version; version = version.original)
		if (mayBe(label, version)) return version;
	return undefined;
}

/** The photos that are left, where some may have disappeared. Checks that the tiles show nothing else. */
export function findRemainingPhotos(labels: string[], photos: ExpectedPhoto[]): ExpectedPhoto[] {
	const remainingPhotos: ExpectedPhoto[] = [];
	for (const photo of photos) {
		const shownVersion = findShownVersion(labels[remainingPhotos.length], photo);
		if (shownVersion) remainingPhotos.push(shownVersion);
	}
	const otherLabels = labels.slice(remainingPhotos.length);
	expect(otherLabels, `${labels} for ${namesOf(photos)}`).toEqual([]);
	return remainingPhotos;
}

/** The names that a save stores: for a failed drawing its original's, for another failed upload none. */
export function namesAfterSave(labels: string[], photos: ExpectedPhoto[]): string[] {
	const names: string[] = [];
	for (const [index, { original }] of photos.entries()) {
		const label = labels[index] ?? "";
		if (label !== FAILED) names.push(label);
		else if (original) names.push(original.name);
	}
	return names;
}
