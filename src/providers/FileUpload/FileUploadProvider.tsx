import type { PropsWithChildren } from "react";

/** The queue of uploads; so far it only renders the app. */
export function FileUploadProvider({ children }: PropsWithChildren) {
	return children;
}
