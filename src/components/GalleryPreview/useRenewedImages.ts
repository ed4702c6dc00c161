import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { renewAddress } from "./renewAddress";
import type { GalleryImage } from "./types";

/** The pictures as they can be had now. Their openers still know them by the addresses that they gave. */
export function useRenewedImages(images: readonly GalleryImage[]) {
	const client = useApolloClient();
	const [addresses, setAddresses] = useState<Record<string, string>>({});
	const renewed = images.map((image) => {
		const path = addresses[image.path];
		return path ? { ...image, path, thumbnailPath: path } : image;
	});

	/** Answers nothing where there is no other way to the picture. */
	const renew = async (given: string): Promise<string | undefined> => {
		const address = await renewAddress(client, given).catch(() => undefined);
		if (address) setAddresses((all) => ({ ...all, [given]: address }));
		return address;
	};

	/** Does something with a picture, and once more with its new address if that fails. */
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
