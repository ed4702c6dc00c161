import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { files } from "@/platform/files";
import type { LocalFile } from "@/platform/pictures";
import { useLatest } from "@/utils/useLatest";

/** The form's field, which drafts contain. */
const FIELD_NAME = "photosOfCamera";

interface StoredPhoto extends LocalFile {
	/** The input whose camera took it, if its form has several. */
	input?: string;
}

/** Finds a photo of an earlier run. An update of the app may have moved it. */
async function findOnPhone(storedPhoto: StoredPhoto): Promise<LocalFile | undefined> {
	const { thumbnailUri, input: _input, ...photo } = storedPhoto;
	const localFile = await files.find(photo.uri);
	if (!localFile) return undefined;
	const thumbnail = thumbnailUri ? await files.find(thumbnailUri) : undefined;
	return { ...photo, ...localFile, thumbnailUri: thumbnail?.uri };
}

/**
 * While the camera is open, its photos are a value of the surrounding form, and so part of its draft: phones may end
 * the app meanwhile. `onRestore` gets them when the form is open again. `input` tells the inputs of one form apart.
 */
export function useCameraDraft(
	onRestore: (photos: LocalFile[], lostCount: number) => void,
	input?: string,
) {
	const form = useFormContext();
	const latestOnRestore = useLatest(onRestore);
	/** The camera is open, or its photos are being restored. */
	const isInUse = useRef(false);

	function keepPhotos(photos: readonly LocalFile[]): void {
		if (!form) return;
		if (photos.length === 0 && !isInUse.current) return;
		isInUse.current = true;
		// A draft can't hold their content.
		const storedPhotos = photos.map(({ file: _, ...photo }): StoredPhoto => ({ ...photo, input }));
		const value = storedPhotos.length > 0 ? storedPhotos : undefined;
		form.setValue(FIELD_NAME, value, { shouldDirty: true });
	}

	/** Call it once the photos are in the form. */
	function endCapture(): void {
		keepPhotos([]);
		isInUse.current = false;
	}

	const control = form?.control;
	// biome-ignore lint/correctness/useExhaustiveDependencies: the form's functions are stable
	useEffect(() => {
		if (!form) return;
		const restorePhotos = async () => {
			const storedPhotos: StoredPhoto[] | undefined = form.getValues(FIELD_NAME);
			if (isInUse.current || !storedPhotos || storedPhotos[0]?.input !== input) return;
			isInUse.current = true;
			const results = await Promise.all(storedPhotos.map(findOnPhone));
			const photos = results.filter((photo) => photo !== undefined);
			latestOnRestore.current(photos, storedPhotos.length - photos.length);
			endCapture();
		};
		void restorePhotos();
		const subscription = form.watch(() => void restorePhotos());
		return () => subscription.unsubscribe();
	}, [control]);

	return { keepPhotos, endCapture };
}
