/*
 * Takes a form through random changes of its photos while uploads are delayed or fail, and keeps
 * in `photos` a model of what the form must hold. `fillInAndSave` opens the form, makes the
 * changes and saves, either in the middle of the uploads or after them. A step that changes the
 * form has to change the model likewise, because later steps compare the two by position. `story`
 * collects the steps for the message of a failed check. The choices come from the seed, so the
 * order of the random draws matters too.
 */
import type { Page } from "@playwright/test";
import { buttonOrTab } from "./editForms";
import {
	DRAWING,
	type ExpectedPhoto,
	expectTiles,
	findRemainingPhotos,
	isUploaded,
	namesAfterSave,
	withoutDrawingNames,
} from "./expectedPhotos";
import type { PhotoForm } from "./photoForms";
import {
	attachPhotos,
	drawOnPhoto,
	FAILED,
	findTiles,
	readTileLabels,
	removePhoto,
	UPLOADING,
} from "./photoTiles";
import { type Business, expect } from "./walk";

export const UPLOAD_OPERATIONS = ["POST /uploads/:business", "PUT /uploads/:business/:key"];
const MAX_PHOTOS = 5;
const LOSS_TEXT = /couldn't be uploaded|could not be attached/i;
const WAIT_TEXT = /upload.*in progress|must be completed|still uploading/i;

/** Pseudorandom numbers below a limit: the same for the same seed. */
function createRandom(seed: number) {
	let state = seed * 2_654_435_761;
	return (limit: number): number => {
		// The addition keeps the state from staying at 0 when the seed is 0: the first state is
		// then 1013904223.
		state = (Math.imul(state ^ (state >>> 15), 2_246_822_519) + 1_013_904_223) | 0;
		// The unsigned shift makes a negative state positive and drops the lowest bits. 1013904223
		// becomes 3960563, which gives 3 for a limit of 4. The limit must be at least 1.
		return (state >>> 8) % limit;
	};
}

interface PhotoRunOptions {
	page: Page;
	business: Business;
	form: PhotoForm;
	/** Tells the records of several runs apart. */
	runNumber: number;
	seed: number;
}

/** Fills in a form with photos once, with random steps on a bad connection, and checks what is saved. */
export class PhotoRun {
	private readonly page: Page;
	private readonly business: Business;
	private readonly form: PhotoForm;
	private readonly runNumber: number;
	private readonly randomBelow: (limit: number) => number;
	private readonly title: string;
	/** What the user has done and seen, for the message of a failure. */
	private readonly story: string[];
	/** What the form must hold by now. */
	private photos: ExpectedPhoto[] = [];
	/**
	 * Isn't lowered when a photo is removed, so a name isn't used twice in a run.
	 */
	private attachedCount = 0;

	constructor({ page, business, form, runNumber, seed }: PhotoRunOptions) {
		this.page = page;
		this.business = business;
		this.form = form;
		this.runNumber = runNumber;
		this.randomBelow = createRandom(seed);
		this.title = `Run ${runNumber}`;
		this.story = [this.title];
	}

	/**
	 * One call is one complete run, from opening the form to the check of the stored record.
	 */
	async fillInAndSave(): Promise<void> {
		await this.openForm();
		// Waits for the photos of the last run, which the form gets from the screen below.
		const storedNames = this.form.finish ? [] : await this.loadStoredNames();
		await expect.poll(() => readTileLabels(this.page)).toHaveLength(storedNames?.length ?? 0);
		// Photos of an earlier run become part of the model, under the names on their tiles.
		this.photos = (await readTileLabels(this.page)).map((name) => ({ name }));

		// Two to five steps.
		const stepCount = 2 + this.randomBelow(4);
		for (let step = 0; step < stepCount; step++) {
			// A restart has a chance of one in five, and is considered only if there is a draft
			// with photos to lose.
			if (this.form.hasDraft && this.photos.length && this.randomBelow(5) === 0)
				await this.restartApp();
			const isSaved = await this.changePhotos();
			if (isSaved) return;
		}
		await this.saveAfterUploads();
	}

	private loadStoredNames() {
		return this.form.loadStoredNames(this.business, this.title);
	}

	private async openForm() {
		await this.form.open(this.page, this.business, this.title);
		await expect(buttonOrTab(this.page, this.form.saveButton)).toBeVisible();
	}

	/**
	 * Failed uploads count as done. Callers have to look for them in the labels.
	 */
	private async waitForUploads() {
		const isUploading = async () => (await readTileLabels(this.page)).includes(UPLOADING);
		await expect.poll(isUploading, { timeout: 30_000 }).toBe(false);
	}

	/** Compares the tiles with the expected photos. Some forms remove failed uploads by themselves. */
	private followTiles(labels: string[]) {
		// The model follows the tiles if the form may drop files. Otherwise a difference is an
		// error.
		if (this.form.dropsFailedUploads) this.photos = findRemainingPhotos(labels, this.photos);
		else expectTiles(labels, this.photos);
	}

	private async restartApp() {
		// The draft is stored a moment after the last change.
		await this.page.waitForTimeout(1000);
		this.story.push(`the app ended at ${await readTileLabels(this.page)}`);
		await this.page.reload();
		await this.openForm();
		await this.waitForUploads();
		const remainingPhotos = findRemainingPhotos(await readTileLabels(this.page), this.photos);
		// Photos may be missing only if the draft doesn't keep unfinished uploads, and then the
		// app has to say so.
		if (remainingPhotos.length < this.photos.length) {
			expect(this.form.draftKeepsUnfinishedUploads, this.story.join("; ")).toBeFalsy();
			await expect(this.page.getByText(/^\d+ files? (is|are) gone/)).toBeVisible();
		}
		this.photos = remainingPhotos;
	}

	/** Draws on a photo, removes one or attaches some. Returns whether the form was saved right after that. */
	private async changePhotos(): Promise<boolean> {
		// `randomBelow` can be taken from the object because it is a closure that doesn't use
		// `this`.
		const { form, randomBelow } = this;
		await this.business.control("heal");
		const labels = await readTileLabels(this.page);
		this.followTiles(labels);
		// 0 to 2 attach, 3 and 4 remove, 5 and 6 draw. If drawing isn't possible, the step
		// attaches photos instead. An empty form gets photos in any case.
		const action = this.photos.length ? randomBelow(7) : 0;
		const index = this.photos.length ? randomBelow(this.photos.length) : 0;
		const photo = this.photos[index];
		const savesEarly = !form.blocksSaveWhileUploading && randomBelow(3) === 0;
		const isRemoval = action === 3 || action === 4;
		// A file that disappears while another is being removed would be taken for that one.
		const mayFail = !savesEarly && !(form.dropsFailedUploads && isRemoval);
		// Before an early save, uploads are only delayed, because `saveDuringUploads` expects each
		// photo in the record.
		const isRefused = await this.disturbUploads(mayFail);

		const isDrawing = action >= 5 && form.allowsDrawing;
		if (isDrawing && photo && isUploaded(labels[index], photo)) {
			await this.drawOn(photo, index);
			if (form.dropsFailedUploads && isRefused) await this.expectReportOfLosses();
			return false;
		}
		if (isRemoval && photo) {
			await this.remove(photo, index);
			return false;
		}
		// A full form is left as it is in this step.
		if (this.photos.length >= (form.holdsOnePhoto ? 1 : MAX_PHOTOS)) return false;
		await this.attach({ isLarge: savesEarly });
		// The labels date from before the attaching, so an older failure prevents the early save.
		if (savesEarly && !labels.includes(FAILED)) {
			await this.saveDuringUploads();
			return true;
		}
		if (form.dropsFailedUploads && isRefused) {
			// Longer than the longest delay of one operation, 200 + 300 * 4 = 1400 ms.
			await this.page.waitForTimeout(1500);
			await this.expectReportOfLosses();
		} else await expect(findTiles(this.page)).toHaveCount(this.photos.length);
		return false;
	}

	/** Delays the next uploads, or lets them fail. Returns whether the service refuses one for good. */
	private async disturbUploads(mayFail: boolean): Promise<boolean> {
		let isRefused = false;
		for (const operation of UPLOAD_OPERATIONS) {
			const delays = [
				{ kind: "delay", ms: 200 + 300 * this.randomBelow(5) },
				{ kind: "delay", ms: 400 },
			];
			const failures = [
				{ kind: "dropBefore", times: 1 },
				{ kind: "status", status: 503, times: 1 },
				{ kind: "status", status: 403, times: 1 },
			];
			const faults = mayFail ? [...delays, ...failures] : delays;
			const fault = faults[this.randomBelow(faults.length)];
			await this.business.control("fail", { operation, ...fault });
			// A 403 counts as final. The dropped connection and the 503 occur once, and the app
			// may overcome them by trying again.
			if (fault && "status" in fault && fault.status === 403) isRefused = true;
		}
		return isRefused;
	}

	private async drawOn(photo: ExpectedPhoto, index: number) {
		this.story.push(`drew on ${photo.name}`);
		await drawOnPhoto(this.page, index);
		// Keeps the original, which comes back if the drawing's upload fails or is removed.
		this.photos[index] = { name: DRAWING, original: photo };
	}

	private async remove(photo: ExpectedPhoto, index: number) {
		this.story.push(`removed ${photo.name}`);
		const removed = await removePhoto(this.page, this.form, index);
		// If just the drawing's upload was removed, the original takes its place. Otherwise the
		// photo is gone.
		if (removed === "upload" && photo.original) this.photos[index] = photo.original;
		else this.photos.splice(index, 1);
	}

	private async attach({ isLarge }: { isLarge: boolean }) {
		const { holdsOnePhoto, takesOneAtATime, isNewestFirst } = this.form;
		const freeCount = MAX_PHOTOS - this.photos.length;
		const isOne = holdsOnePhoto || takesOneAtATime;
		// With three photos in the form, two places are free, so one or two are chosen.
		// `changePhotos` makes sure that at least one is free.
		const count = isOne ? 1 : 1 + this.randomBelow(Math.min(3, freeCount));
		const names: string[] = [];
		for (let added = 0; added < count; added++) {
			this.attachedCount++;
			names.push(`p${this.runNumber}-${this.attachedCount}.jpg`);
		}
		this.story.push(`chose ${names}`);
		await attachPhotos(this.page, this.form, { names, isLarge });
		const newPhotos = names.map((name) => ({ name }));
		// With p2-1 in the form, choosing p2-2 and p2-3 gives p2-3, p2-2, p2-1 if the newest come
		// first.
		this.photos = isNewestFirst
			? [...newPhotos.reverse(), ...this.photos]
			: [...this.photos, ...newPhotos];
	}

	/** Checks that the form has reported files which have disappeared. */
	private async expectReportOfLosses() {
		await this.waitForUploads();
		const remainingPhotos = findRemainingPhotos(await readTileLabels(this.page), this.photos);
		// Photos are compared as objects, since a drawing that was replaced by its original leaves
		// the number unchanged. The model itself is adjusted later, in `followTiles` or
		// `restartApp`.
		const isUnchanged =
			remainingPhotos.length === this.photos.length &&
			remainingPhotos.every((photo, index) => photo === this.photos[index]);
		if (isUnchanged) return;
		this.story.push("heard of a failure");
		const lossText = this.page.getByText(LOSS_TEXT).filter({ visible: true });
		await expect(lossText.first()).toBeVisible();
	}

	/** Presses the save button once. Until the form is saved, it has to say what it waits for. */
	private async saveDuringUploads() {
		const saveButton = buttonOrTab(this.page, this.form.saveButton);
		const waitText = this.page.getByText(WAIT_TEXT).filter({ visible: true });
		await saveButton.click();
		// Either reaction will do: a text that asks to wait, or the form closing.
		const hasReacted = async () => (await waitText.count()) > 0 || (await saveButton.count()) === 0;
		await expect.poll(hasReacted).toBe(true);
		if ((await saveButton.count()) > 0) this.story.push("was told to wait");
		// The press isn't forgotten.
		await expect(saveButton).toHaveCount(0, { timeout: 30_000 });
		this.story.push("saved early");
		await this.expectStored(this.photos.map(({ name }) => name));
	}

	private async saveAfterUploads() {
		await this.waitForUploads();
		this.followTiles(await readTileLabels(this.page));
		if (this.form.needsFailuresRemoved) await this.removeFailures();
		const labels = await readTileLabels(this.page);
		// Where the app repeats failed uploads, each photo is expected. Elsewhere, the labels
		// decide what the record can hold.
		const expectedNames = this.form.repeatsUploadsAfterSave
			? this.photos.map(({ name }) => name)
			: namesAfterSave(labels, this.photos);
		this.story.push(`saw ${labels}`);
		await buttonOrTab(this.page, this.form.saveButton).click();
		await this.expectStored(expectedNames);
	}

	private async removeFailures() {
		for (;;) {
			// A removal shifts the positions, so the labels are read again in each round.
			const index = (await readTileLabels(this.page)).indexOf(FAILED);
			if (index < 0) return;
			this.story.push(`gave up ${this.photos[index]?.name}`);
			await removePhoto(this.page, this.form, index);
			this.photos.splice(index, 1);
			// If the tile were still there in the next round, it would be found again and another
			// photo would leave the model.
			await expect(findTiles(this.page)).toHaveCount(this.photos.length);
		}
	}

	private async expectStored(expectedNames: string[]) {
		await this.form.finish?.(this.page);
		// Drawings' names are treated alike on both sides, so the check doesn't depend on how the
		// app names them.
		const loadNames = async () => withoutDrawingNames(await this.loadStoredNames());
		await expect
			.poll(loadNames, { message: this.story.join("; "), timeout: 30_000 })
			.toEqual(withoutDrawingNames(expectedNames));
	}
}
