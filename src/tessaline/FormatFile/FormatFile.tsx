import { plain } from "../plain";
import type { FormatFileProps, FormatFileThumbnailProps, StoredFile, UploadedFile } from "./types";

export const FormatFile = <File extends StoredFile | UploadedFile>({
	accessibilityLabel,
}: FormatFileProps<File>) => plain(accessibilityLabel ?? "File");
export const FormatFileThumbnail = ({ accessibilityLabel }: FormatFileThumbnailProps) =>
	plain(accessibilityLabel ?? "File");
