import type { ComponentType } from "react";

/** The default export of a `*.gallery.tsx` file: a component in all its states. */
interface GalleryPage {
	title: string;
	/** Pages with a number come first, in ascending order. The others are sorted by title. */
	order?: number;
	Page: ComponentType;
}

const files = require.context("../..", true, /\.gallery\.tsx$/);

export const galleryPages: GalleryPage[] = files
	.keys()
	.map((file) => (files(file) as { default: GalleryPage }).default)
	.sort((a, b) => (a.order ?? 1000) - (b.order ?? 1000) || a.title.localeCompare(b.title));
