import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import type { UploadDestinationsEnum } from "@/graphql/enums";
import {
	directUploadComplete,
	directUploadCreate,
	type FileUpload,
	fetchInternalUploadParams,
} from "@/providers/FileUpload";
import type { InputFileProps } from "../InputFile";

type UploadTarget = Pick<InputFileProps, "getUploadParams" | "confirmUpload">;

/** Lets an `InputFile` upload to a destination in the service's own storage. */
export function useInternalUpload(destination: UploadDestinationsEnum): UploadTarget {
	const client = useApolloClient();
	return useMemo(
		() => ({ getUploadParams: fetchInternalUploadParams(client, destination) }),
		[client, destination],
	);
}

/** The same for files that the service identifies by an id. Without an id, they couldn't be saved. */
export function useDirectUpload(): UploadTarget {
	const client = useApolloClient();
	return useMemo(
		() => ({
			getUploadParams: directUploadCreate(client),
			async confirmUpload({ key = "" }: FileUpload) {
				const response = await directUploadComplete(key, client);
				const id = response?.directUpload?.id;
				if (!id) throw new Error("The service has no such upload");
				return { newBlobId: id };
			},
		}),
		[client],
	);
}
