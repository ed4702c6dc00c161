import type { Ref } from "react";

/** A file of the phone. In a browser the address alone can't be sent, so `file` comes along. */
export interface LocalFile {
	uri: string;
	fileName?: string;
	type?: string;
	fileSize?: number;
	width?: number;
	height?: number;
	/** A small copy to show: a whole photo takes 50 MB of memory once it is drawn. */
	thumbnailUri?: string;
	file?: Blob;
}

export interface PictureSize {
	/** In pixels; a smaller picture stays as it is. Left out: no change. */
	longestSide?: number;
	/** From 0 to 1. */
	quality?: number;
}

/** A line drawn by finger; each point in parts of the picture's width and height. */
export interface Stroke {
	color: string;
	points: readonly { x: number; y: number }[];
}

export interface Pictures {
	/** The picture in the wanted size, with its small copy. What can't be read comes back as it was. */
	prepare(picture: LocalFile, size: PictureSize): Promise<LocalFile>;
}

export interface DrawnPictureHandle {
	/** A copy with the lines on it. */
	save(): Promise<LocalFile>;
}

/** A picture, of the phone or the service, under lines drawn by finger. */
export interface DrawnPictureProps {
	ref?: Ref<DrawnPictureHandle>;
	uri: string;
	/** Its own size. */
	picture: Size;
	/** As it is shown. */
	width: number;
	height: number;
	strokes: readonly Stroke[];
}

/** Of the small copy. */
export const THUMBNAIL_SIDE = 256;
/** An annotated copy is for the screen and for the service. */
export const ANNOTATED_SIDE = 2048;

export interface Size {
	width: number;
	height: number;
}

/** The size with its longest side cut to `longestSide`; a smaller one stays. */
export function fitInto({ width, height }: Size, longestSide = Number.POSITIVE_INFINITY): Size {
	const scale = Math.min(1, longestSide / Math.max(width, height));
	return {
		width: Math.max(1, Math.round(width * scale)),
		height: Math.max(1, Math.round(height * scale)),
	};
}

/** A line's width, on a picture of this size. */
export const strokeWidth = ({ width, height }: Size) => Math.max(width, height) * 0.01;

/** As a path of SVG. */
export const strokePath = ({ points }: Stroke, { width, height }: Size) =>
	points.map(({ x, y }, at) => `${at ? "L" : "M"}${x * width} ${y * height}`).join("");
