import { createContext, useContext, useEffect, useState } from "react";
import type { CreateThumbnail, ParsedFile, Thumbnail } from "./types";

interface FormatFileContext {
	/** The picture that the app creates for a file, such as a frame of a video. */
	useCreateThumbnail: (file: ParsedFile) => Thumbnail;
}

const noThumbnail: Thumbnail = { error: false };

export const formatFileContextDefaultValues: FormatFileContext = {
	useCreateThumbnail: () => noThumbnail,
};

export const TessalineFormatFileContext = createContext(formatFileContextDefaultValues);

export const useTessalineFormatFileContext = (): FormatFileContext =>
	useContext(TessalineFormatFileContext);

export function createUseCreateThumbnail(createThumbnail: CreateThumbnail): FormatFileContext {
	return {
		useCreateThumbnail(file) {
			const { source, type, name } = file;
			const [createdThumbnail, setCreatedThumbnail] = useState<{
				source?: string;
				thumbnail: Thumbnail;
			}>();
			// An upload's progress changes the file object, but not its picture.
			// biome-ignore lint/correctness/useExhaustiveDependencies: depends only on what determines the picture
			useEffect(() => {
				let isCurrent = true;
				const showThumbnail = (thumbnail: Thumbnail) => {
					if (isCurrent) setCreatedThumbnail({ source, thumbnail });
				};
				createThumbnail(file).then(showThumbnail, () => showThumbnail({ error: true }));
				return () => {
					isCurrent = false;
				};
			}, [source, type, name]);
			if (!createdThumbnail || createdThumbnail.source !== source) return noThumbnail;
			return createdThumbnail.thumbnail;
		},
	};
}
