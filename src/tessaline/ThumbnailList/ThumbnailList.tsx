import type { StoredFile } from "../FormatFile";
import { plain } from "../plain";
import type { ThumbnailListProps } from "./types";

/** The images that can be opened. */
export const filterImages = <File extends StoredFile>(files: File[]): File[] =>
	files.filter(({ contentType, url }) => contentType?.includes("image/") && url != null);

export const ThumbnailList = <File extends StoredFile>({ files }: ThumbnailListProps<File>) =>
	plain(files.map(({ fileName }) => fileName).join(", "));
