import type { CreateThumbnail, StoredFile } from "../FormatFile";

export enum RowCount {
	TwoRows = 2,
	ThreeRows = 3,
}

export interface ThumbnailListProps<File extends StoredFile> {
	files: File[];
	rowCount?: RowCount;
	handleOpenFile?: (tapped: { file: File; index: number; imageList: File[] }) => void;
	createThumbnail?: CreateThumbnail;
}
