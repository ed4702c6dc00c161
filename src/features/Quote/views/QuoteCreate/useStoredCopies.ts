import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { files } from "@/platform/files";
import type { SectionFile } from "../../QuoteLayoutSections";
import { type QuoteCreateFormState, useWatchQuote } from "./formState";

const isStillAt = async (uri: string) => (await files.find(uri))?.uri === uri;

/** Uses the service's URL if the local file was deleted or moved since it was chosen. */
async function withCopy(file: SectionFile): Promise<SectionFile> {
	const { url, storedUrl } = file;
	if (!storedUrl || url === storedUrl || (await isStillAt(url))) return file;
	return { ...file, url: storedUrl };
}

type Line = QuoteCreateFormState["lineItems"][number];

/** `withCopy` for a line item's image. */
async function lineWithCopy(line: Line): Promise<Line> {
	const { image } = line;
	if (!image || !("sourcePath" in image)) return line;
	const { sourcePath, uploadUrl } = image;
	if (!uploadUrl || sourcePath === uploadUrl || (await isStillAt(sourcePath))) return line;
	return { ...line, image: { ...image, sourcePath: uploadUrl, thumbnailUrl: uploadUrl } };
}

/** Keeps the new images of a restored draft visible. */
export function useStoredCopies(): void {
	const { getValues, setValue } = useFormContext<QuoteCreateFormState>();
	// Watched, since the form restores its draft only after the first render.
	const [images, attachments, introduction, lines] = useWatchQuote({
		name: ["quoteImagesSection", "quoteAttachmentsSection", "introductionSection", "lineItems"],
	});
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs whenever one of them has changed
	useEffect(() => {
		for (const name of ["quoteImagesSection", "quoteAttachmentsSection"] as const) {
			const section = getValues(name);
			void Promise.all(section.files.map(withCopy)).then((found) => {
				const isChanged = found.some((file, at) => file !== section.files[at]);
				if (isChanged && getValues(name) === section) setValue(name, { files: found });
			});
		}
		const opening = getValues("introductionSection");
		void withCopy(opening.image).then((image) => {
			if (image !== opening.image && getValues("introductionSection") === opening)
				setValue("introductionSection", { ...opening, image });
		});
	}, [images, attachments, introduction]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs whenever the line items have changed
	useEffect(() => {
		const held = getValues("lineItems");
		void Promise.all(held.map(lineWithCopy)).then((found) => {
			const isChanged = found.some((line, at) => line !== held[at]);
			if (isChanged && getValues("lineItems") === held) setValue("lineItems", found);
		});
	}, [lines]);
}
