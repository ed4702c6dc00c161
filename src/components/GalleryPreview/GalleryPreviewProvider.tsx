import type { PropsWithChildren } from "react";

/** The full-screen picture viewer; so far it only renders the app. */
export function GalleryPreviewProvider({ children }: PropsWithChildren) {
	return children;
}
