import { createContext, useContext, useEffect, useState } from "react";
import type { CreateThumbnail, ParsedFile, Thumbnail } from "./types";

interface FormatFileContext {
	/** The picture that the app creates for a file, such as a frame of a video. */
	useCreateThumbnail: (file: ParsedFile) => Thumbnail;
}

const none: Thumbnail = { error: false };

export const formatFileContextDefaultValues: FormatFileContext = {
	useCreateThumbnail: () => none,
};

export const TessalineFormatFileContext = createContext(formatFileContextDefaultValues);

export const useTessalineFormatFileContext = (): FormatFileContext =>
	useContext(TessalineFormatFileContext);

export function createUseCreateThumbnail(createThumbnail: CreateThumbnail): FormatFileContext {
	return {
		useCreateThumbnail(file) {
			const { source, type, name } = file;
			const [made, setMade] = useState<{ source?: string; thumbnail: Thumbnail }>();
			// An upload's progress changes the file object, but not its picture.
			// biome-ignore lint/correctness/useExhaustiveDependencies: depends only on what determines the picture
			useEffect(() => {
				let isWanted = true;
				const show = (thumbnail: Thumbnail) => isWanted && setMade({ source, thumbnail });
				createThumbnail(file).then(show, () => show({ error: true }));
				return () => {
					isWanted = false;
				};
			}, [source, type, name]);
			return made && made.source === source ? made.thumbnail : none;
		},
	};
}
