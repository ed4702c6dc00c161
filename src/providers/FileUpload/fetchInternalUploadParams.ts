import { type ApolloClient, gql } from "@apollo/client";
import type { UploadDestinationsEnum } from "@/graphql/enums";
import type { GetInternalUploadAuthorizationDocument } from "./fetchInternalUploadParams.generated";
import type { GetUploadParams } from "./types";

const UPLOAD_AUTHORIZATION: GetInternalUploadAuthorizationDocument = gql`
	query GetInternalUploadAuthorization(
		$filename: String!
		$destination: UploadDestinationsEnum!
		$contentType: String!
	) {
		uploadAuthorization(
			filename: $filename
			destination: $destination
			contentType: $contentType
		) {
			...uploadAuthorizationData
		}
	}
	fragment uploadAuthorizationData on UploadAuthorizationInterface {
		url
		fields {
			key
			acl
			policy
			xAmzSignature
			xAmzDate
			xAmzAlgorithm
			xAmzCredential
			contentType
		}
	}
`;

/** Requests a signed upload form from the service, a new one for each file. */
export const fetchInternalUploadParams =
	(client: ApolloClient, destination: UploadDestinationsEnum): GetUploadParams =>
	async ({ name, type }) => {
		const { data } = await client.query({
			query: UPLOAD_AUTHORIZATION,
			variables: { filename: name, destination, contentType: type },
			fetchPolicy: "no-cache",
			// Two files may have the same name.
			context: { needsOwnResult: true },
		});
		if (!data?.uploadAuthorization) throw new Error("The service gave no authorization");
		const { url, fields } = data.uploadAuthorization;
		return {
			url,
			key: fields.key,
			fields: {
				key: fields.key,
				acl: fields.acl,
				policy: fields.policy,
				"x-amz-credential": fields.xAmzCredential,
				"x-amz-algorithm": fields.xAmzAlgorithm,
				"x-amz-date": fields.xAmzDate,
				"x-amz-signature": fields.xAmzSignature,
				"Content-Type": fields.contentType,
			},
		};
	};
