import { type ApolloClient, gql } from "@apollo/client";
import { DirectUploadDestinations } from "@/graphql/enums";
import { files } from "@/platform/files";
import type {
	DirectUploadCompleteDocument,
	DirectUploadCreateDocument,
} from "./directUploads.generated";
import type { FileUpload, GetUploadParams } from "./types";

export const DIRECT_UPLOAD_CREATE: DirectUploadCreateDocument = gql`
	mutation DirectUploadCreate(
		$destination: DirectUploadDestinations!
		$input: DirectUploadCreateInput!
	) {
		directUploadCreate(destination: $destination, input: $input) {
			directUpload {
				id
				url
				parameters {
					name
					value
				}
			}
			userErrors {
				message
				path
			}
		}
	}
`;

export const DIRECT_UPLOAD_COMPLETE: DirectUploadCompleteDocument = gql`
	mutation DirectUploadComplete($directUploadId: EncodedId!) {
		directUploadComplete(directUploadId: $directUploadId) {
			directUpload {
				id
				url
				parameters {
					name
					value
				}
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export class DirectUploadCreateError extends Error {
	constructor(
		message: string,
		readonly file: Pick<FileUpload, "name" | "size" | "type">,
		options?: ErrorOptions,
	) {
		super(message, options);
	}
}

export class DirectUploadCompleteError extends Error {
	constructor(
		message: string,
		readonly directUploadId: string,
		options?: ErrorOptions,
	) {
		super(message, options);
	}
}

const CREATE_FAILED_MESSAGE = "Error occurred while creating direct upload";

/** Returns a function that requests a file's upload address from the service. */
export const directUploadCreate =
	(
		client: ApolloClient,
		destination: DirectUploadDestinations = DirectUploadDestinations.GENERAL_UPLOADS,
	): GetUploadParams =>
	async ({ name, type, size, sourcePath }) => {
		const checksum = await files.md5({ uri: sourcePath });
		const createError = (message = CREATE_FAILED_MESSAGE, cause?: unknown) =>
			new DirectUploadCreateError(message, { name, size, type }, { cause });
		const { data } = await client
			.mutate({
				mutation: DIRECT_UPLOAD_CREATE,
				variables: {
					destination,
					input: { filename: name, contentType: type, checksum, fileSize: size },
				},
			})
			.catch((error) => {
				throw createError(undefined, error);
			});
		const { directUpload, userErrors = [] } = data?.directUploadCreate ?? {};
		if (!directUpload || userErrors.length) throw createError(userErrors[0]?.message);
		return {
			url: directUpload.url ?? "",
			key: directUpload.id,
			httpMethod: "PUT",
			fields: Object.fromEntries(directUpload.parameters.map(({ name, value }) => [name, value])),
		};
	};

/** Tells the service that a file is uploaded. The result contains its id. */
export async function directUploadComplete(directUploadId: string, client: ApolloClient) {
	const { data, error } = await client.mutate({
		mutation: DIRECT_UPLOAD_COMPLETE,
		variables: { directUploadId },
		errorPolicy: "all",
	});
	if (error)
		throw new DirectUploadCompleteError(
			"Error occurred while completing direct upload",
			directUploadId,
			{ cause: error },
		);
	const refusal = data?.directUploadComplete?.userErrors[0];
	if (refusal) throw new DirectUploadCompleteError(refusal.message, directUploadId);
	return data?.directUploadComplete;
}
