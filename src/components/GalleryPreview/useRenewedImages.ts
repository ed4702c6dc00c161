import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { renewAddress } from "./renewAddress";
import type { GalleryImage } from "./types";

/** The pictures with their current URLs. Their opener still knows them by the original ones. */
export function useRenewedImages(images: readonly GalleryImage[]) {
	const client = useApolloClient();
	const [addresses, setAddresses] = useState<Record<string, string>>({});
	const renewed = images.map((image) => {
		const path = addresses[image.path];
		return path ? { ...image, path, thumbnailPath: path } : image;
	});

	/** Resolves with undefined if there is no other URL for the picture. */
	const renew = async (given: string): Promise<string | undefined> => {
		const address = await renewAddress(client, given).catch(() => undefined);
		if (address) setAddresses((all) => ({ ...all, [given]: address }));
		return address;
	};

	/** Runs an action on a picture. If it fails, it is repeated with a new URL. */
	const withPicture = async (at: number, act: (address: string) => Promise<unknown>) => {
		const given = images[at]?.path ?? "";
		try {
			await act(renewed[at]?.path ?? "");
		} catch (error) {
			const address = await renew(given);
			if (!address) throw error;
			await act(address);
		}
	};
	return { renewed, renew, withPicture };
}
