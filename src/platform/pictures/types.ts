import type { Ref } from "react";

/** A file of the phone. In a browser `file` holds the content, as an address alone can't be sent. */
export interface LocalFile {
	uri: string;
	fileName?: string;
	type?: string;
	fileSize?: number;
	width?: number;
	height?: number;
	/** A small copy for display: a full-size photo takes 50 MB of memory. */
	thumbnailUri?: string;
	file?: Blob;
}

export interface PictureSize {
	/** In pixels. A smaller picture isn't enlarged; undefined keeps the size. */
	longestSide?: number;
	/** From 0 to 1. */
	quality?: number;
}

/** A line drawn by finger. Points are fractions of the picture's width and height. */
export interface Stroke {
	color: string;
	points: readonly { x: number; y: number }[];
}

export interface Pictures {
	/** Scales the picture and adds a thumbnail. A file that can't be read is returned unchanged. */
	prepare(picture: LocalFile, size: PictureSize): Promise<LocalFile>;
}

export interface DrawnPictureHandle {
	/** A copy with the lines on it. */
	save(): Promise<LocalFile>;
}

/** A picture of the phone or the service, with lines drawn over it by finger. */
export interface DrawnPictureProps {
	ref?: Ref<DrawnPictureHandle>;
	uri: string;
	/** The picture's own size. */
	picture: Size;
	/** The size on the screen. */
	width: number;
	height: number;
	strokes: readonly Stroke[];
}

/** The thumbnail's longest side, in pixels. */
export const THUMBNAIL_SIDE = 256;
/** The longest side of a copy with lines drawn on it, in pixels. */
export const ANNOTATED_SIDE = 2048;

export interface Size {
	width: number;
	height: number;
}

/** Scales a size down so that its longest side is at most `longestSide`. */
export function fitInto({ width, height }: Size, longestSide = Number.POSITIVE_INFINITY): Size {
	const scale = Math.min(1, longestSide / Math.max(width, height));
	return {
		width: Math.max(1, Math.round(width * scale)),
		height: Math.max(1, Math.round(height * scale)),
	};
}

/** A line's width, on a picture of this size. */
export const strokeWidth = ({ width, height }: Size) => Math.max(width, height) * 0.01;

/** The line as an SVG path. */
export const strokePath = ({ points }: Stroke, { width, height }: Size) =>
	points.map(({ x, y }, at) => `${at ? "L" : "M"}${x * width} ${y * height}`).join("");
