import type { PropsWithChildren } from "react";

/** The queue of uploads; so far it only renders the app. */
export function FileUploadProvider({ children }: PropsWithChildren) {
	return children;
}

/** Empties the queue at a logout; its own work fills it. */
export const useClearFileUploads = () => ({ clearUploads: async (): Promise<void> => undefined });
