import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { files } from "@/platform/files";
import type { LocalFile } from "@/platform/pictures";
import { useLatest } from "@/utils/useLatest";

const NAME = "photosOfCamera";

interface KeptPhoto extends LocalFile {
	/** The input whose camera took it, if its form has several. */
	input?: string;
}

/** Finds a photo of an earlier run. An update of the app may have moved it. */
async function findAgain({
	thumbnailUri,
	input: _,
	...photo
}: KeptPhoto): Promise<LocalFile | undefined> {
	const found = await files.find(photo.uri);
	const thumbnail = thumbnailUri ? await files.find(thumbnailUri) : undefined;
	return found && { ...photo, ...found, thumbnailUri: thumbnail?.uri };
}

/**
 * While the camera is open, its photos are a value of the surrounding form, and so part of its draft: phones may end
 * the app meanwhile. `take` gets them when the form is open again. `input` tells the inputs of one form apart.
 */
export function useCameraDraft(
	take: (photos: LocalFile[], lostCount: number) => void,
	input?: string,
) {
	const form = useFormContext();
	const latest = useLatest(take);
	const isOpen = useRef(false);

	function keepPhotos(photos: readonly LocalFile[]): void {
		if (!form || (!photos.length && !isOpen.current)) return;
		isOpen.current = true;
		// A draft can't hold their content.
		const kept = photos.map(({ file: _, ...photo }): KeptPhoto => ({ ...photo, input }));
		form.setValue(NAME, kept.length ? kept : undefined, { shouldDirty: true });
	}

	const control = form?.control;
	// biome-ignore lint/correctness/useExhaustiveDependencies: the form's functions are stable
	useEffect(() => {
		if (!form) return;
		const look = async () => {
			const left: KeptPhoto[] | undefined = form.getValues(NAME);
			if (isOpen.current || !left || left[0]?.input !== input) return;
			isOpen.current = true;
			const found = (await Promise.all(left.map(findAgain))).filter((photo) => photo !== undefined);
			latest.current(found, left.length - found.length);
			end();
		};
		void look();
		const changes = form.watch(() => void look());
		return () => changes.unsubscribe();
	}, [control]);

	function end(): void {
		keepPhotos([]);
		isOpen.current = false;
	}
	return { keepPhotos, end };
}
