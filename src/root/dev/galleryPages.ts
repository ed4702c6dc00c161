import type { ComponentType } from "react";

/** What a `*.gallery.tsx` beside a component exports by default: the component in all its states. */
interface GalleryPage {
	title: string;
	/** Pages with a number come first, lowest on top; the others follow by title. */
	order?: number;
	Page: ComponentType;
}

const files = require.context("../..", true, /\.gallery\.tsx$/);

export const galleryPages: GalleryPage[] = files
	.keys()
	.map((file) => (files(file) as { default: GalleryPage }).default)
	.sort((a, b) => (a.order ?? 1000) - (b.order ?? 1000) || a.title.localeCompare(b.title));
